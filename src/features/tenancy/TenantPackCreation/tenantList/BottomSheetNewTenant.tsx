import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { TENANT_TYPE, type TenantPerson } from '@/domain/tenancy/model/TenantPerson';
import { TextField } from '@/forms/binding/TextField';
import { rules } from '@/forms/rules/rules';
import { KEYBOARDS } from '@/forms/text/KEYBOARDS';
import { ModalKeyboardAwareTextInput } from '@/forms/text/ModalKeyboardAwareTextInput';
import { UploadCareSlice } from '@/services/upload/UploadCareSlice';
import { METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { BottomSheetBody } from '@/ui/sheet/BottomSheetBody';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { Labelled, OptionalTag } from '../../components/Labelled';
import { t } from '../texts';
import { TenantPicture, usePictureUpload } from './TenantPicture';

const TEXT_PREFIX = 'steps.tenant_list.add_tenant_modal.new_tenant';

interface Props {
  isVisible: boolean;
  onClose(): void;
  onAddTenant(person: TenantPerson): void;
}

/** A co-tenant who is typed in rather than picked from the network. Each opening starts blank. */
export function BottomSheetNewTenant({ isVisible, onClose, onAddTenant }: Props) {
  const dispatch = useDispatch();

  function close() {
    dispatch(UploadCareSlice.actions.reset());
    onClose();
  }

  function add(person: TenantPerson) {
    onAddTenant(person);
    onClose();
  }

  return (
    <BottomSheetModal title={t(`${TEXT_PREFIX}.title`)} isVisible={isVisible} onClose={close}>
      <NewTenantForm onSubmit={add} />
    </BottomSheetModal>
  );
}

type NewTenantValues = { lastName: string; firstName: string; email: string };

function NewTenantForm({ onSubmit }: { onSubmit(person: TenantPerson): void }) {
  const form = useForm<NewTenantValues>({
    mode: 'onChange',
    defaultValues: { lastName: '', firstName: '', email: '' },
  });
  const picture = usePictureUpload();
  const { isUploading, pictureUrl } = picture;
  const { isSubmitting, isSubmitSuccessful } = form.formState;
  const submit = form.handleSubmit((values) =>
    onSubmit({ ...values, pictureUrl, personType: TENANT_TYPE.TENANT, revenues: [] }),
  );

  const inputProps = (label: string) =>
    ({
      form,
      as: ModalKeyboardAwareTextInput,
      'aria-label': label,
      autoComplete: 'off',
      keepsMessageRoom: true,
    }) as const;
  const [lastName, firstName, email] = [
    t(`${TEXT_PREFIX}.last_name`),
    t(`${TEXT_PREFIX}.first_name`),
    t(`${TEXT_PREFIX}.email`),
  ];

  return (
    <BottomSheetBody style={styles.body}>
      <Labelled label={lastName}>
        <TextField
          {...KEYBOARDS.lastName}
          {...inputProps(lastName)}
          name="lastName"
          rules={rules.BottomSheetNewTenantLastName}
          autoFocus
        />
      </Labelled>
      <Labelled label={firstName}>
        <TextField
          {...KEYBOARDS.firstName}
          {...inputProps(firstName)}
          name="firstName"
          rules={rules.BottomSheetNewTenantFirstName}
        />
      </Labelled>
      <Labelled label={email} aside={<OptionalTag />}>
        <TextField {...KEYBOARDS.email} {...inputProps(email)} name="email" rules={rules.BottomSheetNewTenantEmail} />
      </Labelled>
      <TenantPicture {...picture} />
      <FullWidthButton
        text={t(`${TEXT_PREFIX}.button`)}
        isLoading={isUploading}
        isDisabled={isUploading || isSubmitting || isSubmitSuccessful}
        onPress={() => submit()}
        style={styles.button}
      />
    </BottomSheetBody>
  );
}

const styles = StyleSheet.create({
  body: { gap: METRICS.SPACING_8, paddingTop: METRICS.SPACING_8 },
  button: { marginTop: METRICS.SPACING_16 },
});
