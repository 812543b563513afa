const DRAG_THRESHOLD = 8;

interface PullListener {
  onMove(distance: number): void;
  onRelease(distance: number): void;
}

const pointOf = (event: MouseEvent | TouchEvent) => ('touches' in event ? event.touches[0] : event);

/** Follows a finger or a mouse that drags downwards while the last child of `host` is scrolled to its top. */
export function watchPull(host: HTMLElement, { onMove, onRelease }: PullListener) {
  let start: { x: number; y: number } | undefined;
  let distance: number | undefined;
  let hasPulled = false;

  function begin(event: MouseEvent | TouchEvent) {
    const { clientX: x, clientY: y } = pointOf(event);
    const isOtherButton = 'button' in event && event.button !== 0;
    start = isOtherButton || host.lastElementChild?.scrollTop ? undefined : { x, y };
    hasPulled = false;
  }

  function move(event: MouseEvent | TouchEvent) {
    if (!start) return;
    const { clientX, clientY } = pointOf(event);
    const [across, down] = [Math.abs(clientX - start.x), clientY - start.y];
    if (distance === undefined) {
      if (Math.max(across, Math.abs(down)) < DRAG_THRESHOLD) return;
      if (down <= across) return void (start = undefined);
    }
    if (event.cancelable) event.preventDefault();
    getSelection()?.removeAllRanges();
    distance = Math.max(0, down);
    onMove(distance);
  }

  function end({ type }: Event) {
    if (distance !== undefined) onRelease(type === 'touchcancel' ? 0 : distance);
    hasPulled = type === 'mouseup' && distance !== undefined;
    start = distance = undefined;
  }

  // A mouse that lets go over the row where it started would press that row.
  function swallowClick(event: MouseEvent) {
    if (hasPulled && event.detail) event.stopPropagation();
  }

  const listeners = new AbortController();
  const { signal } = listeners;
  host.addEventListener('mousedown', begin, { signal });
  window.addEventListener('mousemove', move, { signal });
  window.addEventListener('mouseup', end, { signal });
  host.addEventListener('click', swallowClick, { signal, capture: true });
  host.addEventListener('touchstart', begin, { signal, passive: true });
  host.addEventListener('touchmove', move, { signal, passive: false });
  host.addEventListener('touchend', end, { signal });
  host.addEventListener('touchcancel', end, { signal });
  return () => listeners.abort();
}
