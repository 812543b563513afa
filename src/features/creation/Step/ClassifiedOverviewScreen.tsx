import { use, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { isVacationRental } from '@/core/isVacationRental';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { StatusType } from '@/core/StatusType';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { hasPayment } from '@/domain/classified/model/fields/hasPayment';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { ClassifiedCreationSelectors as selectors } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { hasProSubscriptionSelector } from '@/domain/pros/store/profile/profileProSelectors';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { navigateToEditClassifiedAction } from '@/links/destinations/webViews';
import { openOrTell } from '@/links/outside/openOrTell';
import { NavigationActions } from '@/navigation/actions';
import { navigateToClassifiedCreationStep } from '@/navigation/destinations/classifiedCreation';
import { tellFailure } from '@/services/answers/askAndTell';
import { MAX_TITLE_FONT_SCALE } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { Button } from '@/ui/button/Button';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { RichText } from '@/ui/text/RichText';
import { FlowContext, useHasAd } from '../Flow/FlowContext';
import { stepsFrom } from '../schemas/AdCreationStep';
import { getAdCreationSchema } from '../schemas/getAdCreationSchema';
import { forgetAd, forgetDetails } from '../store/forgetAd';
import { isUnfinished } from '../store/isUnfinished';
import { PUBLICATION_TOAST } from '../tasks/saving/adToasts';
import { t } from '../texts';
import { useProProfileOptions } from '../useProProfileOptions';
import { AdForm } from './AdForm';
import { AdLoading } from './AdLoading';
import { PublishButton } from './PublishButton';
import { trackStep } from './trackStep';
import { useAdForm } from './useAdForm';

const TERMS_LINKS = {
  actionsById: {
    conditions: () => void openOrTell(WEBVIEWS.TERMS_OF_VACATIONS_RENTAL_URL),
    obligations: () => void openOrTell(WEBVIEWS.ANNEX_OF_VACATIONS_RENTAL_URL),
  },
};

/** All the fields of an ad on one page: the last step of a creation, and the whole of an edition. */
export function ClassifiedOverviewScreen() {
  const hasAd = useHasAd();
  const ad = useTypedSelector(selectors.item);
  const status = useTypedSelector(selectors.statusType);
  useProProfileOptions(useTypedSelector((state) => CurrentUserSelectors.currentUserProProfileUuidList(state)?.[0]));

  if (!hasAd) return <AdLoading />;
  return getAdCreationSchema(ad) ? <Overview ad={ad} status={status} /> : <EditedOnSite ad={ad} />;
}

/** Leads on to the site's page: the application has no fields for ads of this category. */
function EditedOnSite({ ad }: { ad: NewClassified }) {
  const dispatch = useDispatch();
  const leave = useEffectEvent(() => {
    const leavingActions = [NavigationActions.back(), navigateToEditClassifiedAction(ad.slug ?? '')];
    [...leavingActions, forgetDetails(ad), ...forgetAd()].forEach(dispatch);
  });
  useEffect(() => leave(), []);
  return <ScreenFrame statusBar={null}>{null}</ScreenFrame>;
}

function Overview({ ad, status }: { ad: NewClassified; status: StatusType }) {
  const dispatch = useDispatch();
  const { isClassifiedCreation } = use(FlowContext);
  const isSubscribed = useTypedSelector(hasProSubscriptionSelector);
  const isPastDraft = useTypedSelector(selectors.isPastDraft);
  const fields = useMemo(() => stepsFrom(getAdCreationSchema(ad), ad).flatMap((step) => step.fields ?? []), [ad]);
  const adForm = useAdForm(fields);
  // The preview answers for its own button.
  const hasPressedPublish = useRef(false);

  useEffect(() => trackStep('adOverview', 'viewed', isClassifiedCreation), [isClassifiedCreation]);

  // The cards tell of a refusal, and this page is several screens long. The server may also refuse what has no card.
  useOutcome(status, {
    rejected() {
      adForm.scrollToCard(adForm.firstRefusedIndex);
      if (adForm.isRefusalHidden && hasPressedPublish.current) dispatch(tellFailure(PUBLICATION_TOAST));
      hasPressedPublish.current = false;
    },
  });

  // The preview's refusals are mended here, and hold the button.
  useDidFocus(() => adForm.scrollToCard(adForm.firstRefusedIndex));

  const isFirstPublication = isClassifiedCreation || ad.publicationStatus === ClassifiedPublicationStatus.DRAFT;
  // An ad whose payment was put off has been through the charter, and still isn't online.
  const isUpdate = !isFirstPublication && (isPastDraft || !isUnfinished(ad));
  const leadsToPayment = hasPayment(ad, isSubscribed) && ad.category !== CategoryEnum.VACATIONS_RENTALS;
  const firstPublicationText = leadsToPayment ? 'classifiedFinalize' : 'submit';

  function onPublish() {
    hasPressedPublish.current = true;
    trackStep('adOverview', 'filled', isClassifiedCreation);
  }

  function preview() {
    const step = { title: t('classifiedPreview'), stepName: 'adPreview', isPreviewStep: true } as const;
    dispatch(navigateToClassifiedCreationStep({ step, data: ad }));
  }

  return (
    <ScreenFrame
      statusBar={null}
      footer={
        <View style={styles.buttons}>
          <Button
            type="secondary"
            text={t('classifiedPreviewButton')}
            label={TOUCH.AD_CREATION_STEP_NEXT}
            maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
            onPress={preview}
            style={styles.preview}
            buttonStyle={styles.narrow}
          />
          <View style={styles.publish}>
            <PublishButton
              text={t(isUpdate ? 'update' : firstPublicationText)}
              isDisabled={adForm.firstRefusedIndex >= 0}
              check={adForm.check}
              isFirstPublication={isFirstPublication}
              onPublish={onPublish}
            />
          </View>
        </View>
      }
    >
      <AdForm {...adForm}>
        {isVacationRental(ad) && !!ad.isSecureBookingActivated && (
          <RichText size="small" options={TERMS_LINKS} style={styles.terms}>
            {t('conditionsDescription')}
          </RichText>
        )}
      </AdForm>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: METRICS.SPACING_8 },
  // A third, or what its word needs.
  preview: { minWidth: '32%' },
  narrow: { flexGrow: 1, paddingHorizontal: METRICS.SPACING_8 },
  publish: { flex: 1 },
  terms: { marginVertical: METRICS.SPACING_8, lineHeight: 20, color: COLORS.NEUTRAL_DARK_GRAY },
});
