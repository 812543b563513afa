import { fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { Footer, type FooterProps } from './Footer';
import { TargetViewContext } from './TargetViewContext';

test('a footer is registered exactly while it is open and has a height', () => {
  const bottoms = new Map<string, number | undefined>();
  const host = {
    value: { x: 0, y: 0, width: 0, height: 0 },
    pushLayout() {},
    pushLayoutFromEdges: (id: string, { bottom }: { bottom?: number }) => void bottoms.set(id, bottom),
    removeLayout: (id: string) => void bottoms.delete(id),
  };
  const footer = (props: FooterProps) => (
    <TargetViewContext value={host}>
      <Footer testID="footer" {...props} />
    </TargetViewContext>
  );
  const layOut = (height: number) =>
    fireEvent(screen.getByTestId('footer'), 'layout', { nativeEvent: { layout: { height } } });

  const steps: [() => unknown, number[]][] = [
    [() => render(footer({ isOpen: true })), []],
    [() => layOut(76), [77]],
    [() => layOut(130), [131]],
    [() => layOut(0), [131]],
    [() => screen.rerender(footer({ isOpen: false })), []],
    [() => screen.rerender(footer({ isOpen: true, contentHeight: 80 })), [80]],
    [() => screen.unmount(), []],
  ];
  for (const [step, registered] of steps) {
    step();
    expect([...bottoms.values()]).toEqual(registered);
  }
});

test.each([
  [true, 1],
  [false, 0],
])('open: %s, its button takes %i press', (isOpen, presses) => {
  const send = jest.fn();
  render(
    <Footer isOpen={isOpen} contentHeight={80}>
      <Pressable testID="send" onPress={send} />
    </Footer>,
  );
  fireEvent.press(screen.getByTestId('send', { includeHiddenElements: true }));
  expect(send).toHaveBeenCalledTimes(presses);
});
