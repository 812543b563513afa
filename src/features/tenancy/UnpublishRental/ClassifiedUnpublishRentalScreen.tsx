/*
 * Lets an owner choose why a rental goes offline, fill in what that reason asks for, and send the
 * removal. The outer component settles which ad is meant, loads it and keeps the removal store in
 * step; the inner page holds the chosen reason and the form. Submitting validates the form, turns
 * its values into a payload and sends it, and the completed payload then opens the success sheet
 * over the page. The inner page is keyed by ad and reason, so a change of either starts it afresh.
 */
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { ClassifiedUnpublishedReason } from '@/core/classified/ClassifiedUnpublishedReason';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedRemoveSelectors, ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import { useNavigation } from '@/navigation/useNavigation';
import { Keyboard } from '@/platform/input/Keyboard';
import { METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { Column } from '@/ui/layout/Column';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { LabelledSelect } from '../components/Labelled';
import { RentalSummary } from '../components/RentalSummary';
import { useRentalAd } from '../useRentalAd';
import { BottomSheetSuccess } from './BottomSheetSuccess';
import { ReasonInputs } from './ReasonInputs';
import { t } from './texts';
import { DEFAULT_VALUES, toUnpublishPayload } from './unpublishValues';
import { useUnpublishing } from './useUnpublishing';

/** An owner takes a long-term rental offline: the one that a link names, else the one held for removal. */
export default function ClassifiedUnpublishRentalScreen() {
  const dispatch = useDispatch();
  // Params may be missing altogether when the screen is opened without a link, hence the empty
  // object.
  const { classifiedId, reason } = useNavigation<'UNPUBLISH_RENTAL_CLASSIFIED'>().state.params ?? {};
  const classifiedToRemove = useTypedSelector(ClassifiedRemoveSelectors.classified);
  const uuid = classifiedId ?? classifiedToRemove?.uuid;
  const ad = useRentalAd(uuid);
  const { classified, load } = ad;

  useDidFocus(load);
  // A new link can change the ad while the screen already has the focus, so loading on focus alone
  // would miss it.
  useUpdate(load, [uuid]);
  // Coming from a link, nothing is held for removal yet, so the loaded ad is put there. One that
  // is already held is left in place.
  useEffect(() => {
    if (classified && !classifiedToRemove) dispatch(ClassifiedRemoveSlice.actions.setClassified({ classified }));
  }, [dispatch, classified, classifiedToRemove]);
  // The inner function is the cleanup: it empties the held ad when the screen unmounts, so that a
  // later visit without a link does not pick up this one.
  useEffect(() => () => void dispatch(ClassifiedRemoveSlice.actions.clean()), [dispatch]);

  // A second link may reach the open screen: nothing chosen for one ad goes out for another.
  return (
    <UnpublishPage
      key={[uuid, reason].join()}
      {...ad}
      uuid={uuid}
      status={uuid ? ad.status : 'REJECTED'}
      defaultReason={reason}
    />
  );
}

/**
 * uuid stays optional: with neither a link nor a held ad there is nothing to load, and the parent
 * passes REJECTED so that the page shows the failure and not an endless loader.
 */
type Props = ReturnType<typeof useRentalAd> & { uuid?: string; defaultReason?: ClassifiedUnpublishedReason };

function UnpublishPage({ uuid, classified, status, load, defaultReason }: Props) {
  // The reason lives outside the form, so resetting the form does not touch it. A link's reason is
  // only the starting value.
  const [reason, setReason] = useState(defaultReason);
  const form = useForm({ mode: 'onChange', defaultValues: DEFAULT_VALUES });
  const { send, isWaiting, completedPayload, dueFee } = useUnpublishing(uuid, classified, status);

  // handleSubmit runs this callback only when the rules pass; a comment of 1001 characters shows
  // its error and nothing is sent.
  const submit = form.handleSubmit((values) => {
    Keyboard.dismiss();
    if (reason) send(toUnpublishPayload(reason, values));
  });

  // The button waits for both a reason and a loaded ad. It is disabled while sending and once a
  // payload is completed, so one removal is not sent twice.
  return (
    <Screen
      title={t('title')}
      over={completedPayload && <BottomSheetSuccess {...completedPayload} dueFee={dueFee} />}
      footer={
        !!(reason && classified) && (
          <FullWidthButton
            text={t(reason === ClassifiedUnpublishedReason.PAUSED ? 'submit.paused' : 'delete')}
            isLoading={isWaiting}
            isDisabled={isWaiting || !!completedPayload}
            onPress={() => submit()}
          />
        )
      }
    >
      <Loaded value={classified} status={status} missing={<LoadFailure onRetry={load} />}>
        {(ad) => (
          <Column gap={METRICS.SPACING_32}>
            <RentalSummary classified={ad} />
            <Column gap={METRICS.SPACING_12}>
              <LabelledSelect
                label={t('reason.label')}
                placeholder={t('reason.placeholder')}
                data={Object.values(ClassifiedUnpublishedReason).map((value) => ({
                  value,
                  label: t(`reason.options.${value}`),
                }))}
                value={reason}
                onChange={(next) => {
                  // Clear the values before changing the reason: a comment typed for one reason,
                  // and any error on it, must not follow the owner to the next.
                  form.reset(DEFAULT_VALUES);
                  setReason(next);
                }}
              />
              {reason && <ReasonInputs reason={reason} form={form} classified={ad} />}
            </Column>
          </Column>
        )}
      </Loaded>
    </Screen>
  );
}
