import { fireEvent, screen } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import { Button } from '@/ui/button/Button';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { pressBack } from '@test/pressBack';
import { renderScreen } from '@test/renderScreen';
import { SwitchBooleanModal } from './SwitchBooleanModal';
import { withConfirmationModal, type ConfirmationProps } from './withConfirmationModal';

jest.useFakeTimers();

const AskingSwitch = withConfirmationModal(SwitchBooleanModal);
const heard = jest.fn();

const Question = ({ isVisible, onSubmit }: ConfirmationProps) => (
  <NoticeSheet
    isVisible={isVisible}
    onClose={() => onSubmit(false)}
    buttons={[{ text: 'Désactiver', onPress: () => onSubmit(true) }]}
  />
);

function Owner() {
  const sheet = useRef<SheetHandle>(null);
  const [isOn, setOn] = useState(false);
  return (
    <>
      <Button text="Ouvrir" onPress={() => sheet.current?.open()} />
      <AskingSwitch
        ref={sheet}
        value={isOn}
        onChange={(next) => [heard(next), setOn(next)]}
        shouldModalRender={(current, proposed) => current && !proposed}
        renderModalComponent={Question}
      />
    </>
  );
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
function flipAndConfirm() {
  fireEvent.press(screen.getByRole('switch'));
  press('Valider');
}

test('a change that needs no confirmation passes; another waits, and a dismissed question undoes it', async () => {
  await renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: Owner }) } } });
  press('Ouvrir');
  flipAndConfirm();
  expect([heard.mock.calls, screen.queryByText('Désactiver')]).toEqual([[[true]], null]);

  flipAndConfirm();
  await pressBack();
  expect(screen.getByRole('switch')).toBeChecked();
  expect(heard).toHaveBeenCalledTimes(1);

  flipAndConfirm();
  press('Désactiver');
  expect(heard.mock.calls).toEqual([[true], [false]]);
  expect(screen.getByRole('switch')).not.toBeChecked();
});
