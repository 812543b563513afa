/** The offset at which the solid header begins to show. */
function getStartingTransitionValue(scrollHeight: number, smoothness: number) {
  'worklet';
  return scrollHeight - scrollHeight * smoothness;
}

/** How far the solid header has replaced the transparent one, from 0 to 1. */
export function solidHeaderProgress(offset: number, scrollHeight: number, smoothness: number) {
  'worklet';
  const start = getStartingTransitionValue(scrollHeight, smoothness);
  if (offset <= start) return 0;
  return offset >= scrollHeight ? 1 : (offset - start) / (scrollHeight - start);
}
