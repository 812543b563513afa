import { act, fireEvent, screen } from '@testing-library/react-native';

export const pressText = (text: string | RegExp) => act(async () => fireEvent.press(screen.getByText(text)));

export const pressButton = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

export const typeInto = (label: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(label), text));

/** Under fake timers. */
export const wait = (time = 1000) => act(() => jest.advanceTimersByTimeAsync(time));
