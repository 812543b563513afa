/*
 * Draws the inputs that belong to the chosen reason, followed by a card that explains the effect.
 * The screen owns the form; each input here binds its own field to it and brings its own rules, so
 * the screen's submit finds both in one place. The tenant input also loads the ad's contacts and
 * opens the selection sheet, whose pick is written back into the form.
 */
import { useCallback, useEffect } from 'react';
import { useWatch, type UseFormReturn } from 'react-hook-form';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ClassifiedUnpublishedReason } from '@/core/classified/ClassifiedUnpublishedReason';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedUnpublishedReasonService } from '@/domain/classified/model/statuses/unpublishing';
import { ClassifiedRentalSelectors, ClassifiedRentalSlice } from '@/domain/tenancy/store/ClassifiedRentalSlice';
import { TextField } from '@/forms/binding/TextField';
import { useField } from '@/forms/binding/useField';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { IconArrowBottom } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { IncrementalNumberInput } from '@/ui/input/IncrementalNumberInput';
import { useModal } from '@/ui/sheet/useModal';
import { RichText } from '@/ui/text/RichText';
import { Labelled, LabelledSelect, LabelledText, OptionalTag } from '../components/Labelled';
import { BottomSheetTenantSelection } from './BottomSheetTenantSelection';
import { t } from './texts';
import type { UnpublishValues } from './unpublishValues';

interface Props {
  form: UseFormReturn<UnpublishValues>;
  classified: NewClassified;
}

/**
 * Each reason needs an entry, as the component is looked up by the reason's value. The components
 * are function declarations, hoisted, so they can be named here before they are written.
 */
const INPUTS = {
  paused: DurationInput,
  rented_internal: TenantInput,
  rented_external: ServiceInput,
  no_longer_rented: CommentInput,
};

/** What a reason asks for, and what it will do. A field's rules count only while it is shown. */
export function ReasonInputs({ reason, ...props }: Props & { reason: ClassifiedUnpublishedReason }) {
  // Watched so that the card follows the number as it changes. Hooks must run on each render, so
  // it is read for the other reasons too, where it goes unused.
  const duration = useWatch({ control: props.form.control, name: 'duration' });
  const Inputs = INPUTS[reason];
  const info = reason === 'paused' ? t('info_card.paused', { duration }) : t('info_card.other');
  return (
    <>
      <Inputs {...props} />
      <InfoCard textComponent={<RichText>{info}</RichText>} />
    </>
  );
}

/**
 * The limit itself is allowed: with 1000, a text of 1000 characters passes and one of 1001 fails.
 * The message is a function, so the text is looked up when it is called and not when the rule is
 * built.
 */
const maxLengthRule = (
  name: string,
  maxLength: number,
  error: `${'service.agency' | 'service.other' | 'comment'}.error`,
) => ({ name, maxLength: { value: maxLength, message: () => t(error, { maxLength }) } }) satisfies RuleSet;

function DurationInput({ form }: Props) {
  // An emptied or zero input is ignored below, so the form keeps its last valid duration: clearing
  // a 5 leaves 5 in the form.
  const { value, onChange } = useField({ form, name: 'duration' });
  return (
    <Labelled label={t('duration.label')}>
      <IncrementalNumberInput min={1} max={20} value={value} onChange={(days) => days && onChange(days)} />
    </Labelled>
  );
}

function TenantInput({ form, classified: { uuid: classifiedId } }: Props) {
  const dispatch = useDispatch();
  const sheet = useModal();
  const status = useTypedSelector((state) =>
    ClassifiedRentalSelectors.requestClassifiedContactsStatus(state, classifiedId),
  );
  const tenants = useTypedSelector(ClassifiedRentalSelectors.requestClassifiedContactsItems);
  const rules = { name: 'selectedTenant', required: () => t('tenant.error') };
  const { value, onChange, errorText } = useField({ form, name: 'selectedTenant', rules });

  // Memoised because the effect below depends on it: a new function on each render would request
  // the contacts again each time. The sheet uses the same function for its retry.
  const load = useCallback(() => {
    if (classifiedId) dispatch(ClassifiedRentalSlice.actions.requestClassifiedContacts({ classifiedId }));
  }, [dispatch, classifiedId]);
  useEffect(() => load(), [load]);

  // Only the field gives way to the spinner. The sheet stays outside that choice, so a retry made
  // from it keeps it open, and it shows its own loader until the contacts arrive.
  return (
    <>
      {status === 'PENDING' ? (
        <Labelled label={t('tenant.label')}>
          <ActivityIndicator color={COLORS.BRAND} accessibilityLabel={t('tenant.label')} style={styles.spinner} />
        </Labelled>
      ) : (
        <LabelledText
          label={t('tenant.label')}
          placeholder={t('tenant.placeholder')}
          value={value?.fullName}
          error={errorText}
          onPress={sheet.open}
          renderRightComponent={({ color }) => <IconArrowBottom size={16} color={color} />}
        />
      )}
      <BottomSheetTenantSelection
        isVisible={sheet.isVisible}
        onClose={sheet.handleClose}
        tenants={tenants}
        status={status}
        onRetry={load}
        onPick={onChange}
      />
    </>
  );
}

function ServiceInput({ form }: Props) {
  // Only the service is required. The precision asked for an agency or another service is optional
  // and has just a length limit.
  const rules = { name: 'service', required: () => t('service.error') };
  const { value: service, onChange, errorText } = useField({ form, name: 'service', rules });

  return (
    <>
      <LabelledSelect
        label={t('service.label')}
        placeholder={t('service.placeholder')}
        data={Object.values(ClassifiedUnpublishedReasonService).map((value) => ({
          value,
          label: t(`service.options.${value}`),
        }))}
        value={service}
        error={errorText}
        onChange={(next) => {
          // The precision belongs to the service it was typed for, so an agency's name must not be
          // sent under another service. setValue does not validate by default, so an error on the
          // old text has to be cleared separately.
          form.setValue('service_precision', '');
          form.clearErrors('service_precision');
          onChange(next);
        }}
      />
      {(service === 'agency' || service === 'other') && (
        <Labelled label={t(`service.${service}.label`)} aside={<OptionalTag />}>
          <TextField
            form={form}
            name="service_precision"
            rules={maxLengthRule('service_precision', 500, `service.${service}.error`)}
            aria-label={t(`service.${service}.label`)}
            placeholder={t(`service.${service}.placeholder`)}
            keepsMessageRoom
          />
        </Labelled>
      )}
    </>
  );
}

function CommentInput({ form }: Props) {
  // compute reduces the form to one boolean, so this watch causes a render when the comment
  // becomes empty or stops being so, and not at each key press. The minimum height applies only
  // while it is empty.
  const isEmpty = useWatch({ control: form.control, compute: ({ comment }) => !comment });
  return (
    <Labelled label={t('comment.label')} aside={<OptionalTag />}>
      <TextField
        form={form}
        name="comment"
        rules={maxLengthRule('comment', 1000, 'comment.error')}
        aria-label={t('comment.label')}
        placeholder={t('comment.placeholder')}
        multiline
        scrollEnabled={false}
        keepsMessageRoom
        RNtextInputStyle={[styles.comment, isEmpty && styles.emptyComment]}
      />
    </Labelled>
  );
}

/**
 * On Android a multiline input may centre its text vertically; textAlignVertical makes the comment
 * start at the top.
 */
const styles = StyleSheet.create({
  spinner: { height: METRICS.GRID_52 },
  comment: { textAlignVertical: 'top' },
  emptyComment: { minHeight: 75 },
});
