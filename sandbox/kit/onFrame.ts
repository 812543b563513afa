type Listener<Frame> = (frame: Frame, memberUuid: string) => void;

export const frameListeners = new Map<string, Listener<never>>();

/** Handles the frames of one `eventType` that members send over their sockets. */
export function onFrame<Frame>(eventType: string, listener: Listener<Frame>) {
  frameListeners.set(eventType, listener);
}
