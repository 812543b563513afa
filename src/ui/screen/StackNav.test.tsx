import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from '@/theme/Text';
import { pressBack } from '@test/pressBack';
import { renderScreen } from '@test/renderScreen';
import { useAndroidBackButton } from '../hooks/useAndroidBackButton';
import { StackNav } from './StackNav';

jest.useFakeTimers();

const backOnScreen = jest.fn(() => true);

function Page() {
  const [isOpen, setOpen] = useState(false);
  useAndroidBackButton(backOnScreen);
  return (
    <>
      <Text onPress={() => setOpen(true)}>open</Text>
      <StackNav isVisible={isOpen} onDismiss={() => setOpen(false)}>
        <Text>pushed</Text>
      </StackNav>
    </>
  );
}

test('back closes only the page, which stays until 300 ms after its last closing', async () => {
  await renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: Page }) } } });
  const isMountedAfter = (milliseconds: number) => {
    act(() => jest.advanceTimersByTime(milliseconds));
    return !!screen.queryByText('pushed', { includeHiddenElements: true });
  };
  expect(isMountedAfter(0)).toBe(false);

  fireEvent.press(screen.getByText('open'));
  expect(screen.queryByText('open')).toBeNull();
  await pressBack();
  expect(isMountedAfter(200)).toBe(true);
  fireEvent.press(screen.getByText('open'));
  expect(isMountedAfter(200)).toBe(true);
  await pressBack();
  await pressBack();
  expect([isMountedAfter(299), isMountedAfter(1)]).toEqual([true, false]);

  expect(backOnScreen).not.toHaveBeenCalled();
  await pressBack();
  expect(backOnScreen).toHaveBeenCalledTimes(1);
});
