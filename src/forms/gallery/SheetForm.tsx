/*
 * Shows a button that opens a bottom sheet with a small form in it, a last name and a phone.
 * `useModal` holds whether the sheet is open, and react-hook-form holds the values.
 */
import { useForm } from 'react-hook-form';
import { METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { BottomSheetBody } from '@/ui/sheet/BottomSheetBody';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { useModal } from '@/ui/sheet/useModal';
import { Field } from '../binding/Field';
import { TextField } from '../binding/TextField';
import { PhoneInput } from '../phone/PhoneInput';
import type { PhoneNumberValue } from '../phone/usePhoneNumber';
import { rules } from '../rules/rules';
import { KEYBOARDS } from '../text/KEYBOARDS';

export function SheetForm() {
  // The form is created outside the sheet, so the form object outlives each closing of it.
  const form = useForm<{ lastName: string; phone: PhoneNumberValue }>();
  const { isVisible, open, handleClose } = useModal();

  // Closing by the sheet itself goes straight to `handleClose`, without a check. The button goes
  // through `handleSubmit`, which calls `handleClose` only when the rules pass; otherwise the
  // sheet stays open with its errors. The last pair of brackets matters, as `handleSubmit` only
  // returns a function.
  return (
    <>
      <Button type="secondary" text="Ajouter un garant" onPress={open} />
      <BottomSheetModal title="Garant" isVisible={isVisible} onClose={handleClose}>
        <BottomSheetBody style={{ gap: METRICS.SPACING_16 }}>
          <TextField form={form} name="lastName" rules={rules.lastName} label="Nom" autoFocus {...KEYBOARDS.lastName} />
          <Field form={form} name="phone" rules={rules.phone}>
            {(field) => <PhoneInput {...field} label="Téléphone" />}
          </Field>
          <Button text="Valider" onPress={() => form.handleSubmit(handleClose)()} />
        </BottomSheetBody>
      </BottomSheetModal>
    </>
  );
}
