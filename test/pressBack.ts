import { act } from '@testing-library/react-native';
import { BackHandler } from '@/platform/input/BackHandler';

// Importing this file plugs in a back button: Jest plays an iPhone, which has none.
const handlers = new Set<{ handler: Parameters<typeof BackHandler.addEventListener>[1] }>();
BackHandler.addEventListener = (_event, handler) => {
  const entry = { handler };
  handlers.add(entry);
  return { remove: () => void handlers.delete(entry) };
};

/** Presses the system's back. */
export const pressBack = () => act(async () => void [...handlers].reverse().some(({ handler }) => handler()));
