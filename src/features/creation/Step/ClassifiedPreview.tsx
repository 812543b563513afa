import { use, useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { getClassifiedTranslation } from '@/domain/classified/model/fields/texts';
import { ClassifiedCreationSelectors as selectors } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { ClassifiedAddressSection } from '@/domain/classified-sections/components/address/ClassifiedAddressSection';
import { ClassifiedAttributesSection } from '@/domain/classified-sections/components/attributes/ClassifiedAttributesSection';
import { ExtraFieldsSection } from '@/domain/classified-sections/components/attributes/ExtraFieldsSection';
import { ClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { ClassifiedDescriptionSection } from '@/domain/classified-sections/components/ClassifiedDescriptionSection';
import { ImagesCarousel } from '@/domain/classified-sections/components/ImagesCarousel';
import { ClassifiedAgencyNotOkSection } from '@/domain/classified-sections/components/notices/noticeSections';
import { ClassifiedOwnerProfileSection } from '@/domain/classified-sections/components/owner/ClassifiedOwnerProfileSection';
import { ClassifiedProProfileSummarySection } from '@/domain/classified-sections/components/owner/ClassifiedProProfileSummarySection';
import { ClassifiedStatisticsSection } from '@/domain/classified-sections/components/owner/ClassifiedStatisticsSection';
import { ClassifiedPriceTableSection } from '@/domain/classified-sections/components/price/ClassifiedPriceTableSection';
import { ClassifiedTitleSection } from '@/domain/classified-sections/components/title/ClassifiedTitleSection';
import { currentProProfileSelector } from '@/domain/pros/store/profile/profileProSelectors';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import { METRICS } from '@/theme/tokens';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { FlowContext, useHasAd } from '../Flow/FlowContext';
import { PUBLICATION_TOAST } from '../tasks/saving/adToasts';
import { t } from '../texts';
import { useProProfileOptions } from '../useProProfileOptions';
import { PublishButton } from './PublishButton';
import { isNamedField } from './refusableFields';

/** The ad as members will see it. */
export function ClassifiedPreview() {
  const { isClassifiedCreation } = use(FlowContext);
  const classified = useTypedSelector(selectors.itemAsClassified);
  const newClassified = useTypedSelector(selectors.item);
  const ad = useMemo(() => ({ classified, newClassified, isMyClassified: true }), [classified, newClassified]);
  const hasMap = !!useFeatureFlag(NewFeaturesEnum.CREATE_CLASSIFIED__COMPLETE_ADDRESS_MANDATORY)?.isUsed;
  const isRefused = useIsPublicationRefused();
  useProProfileOptions(useTypedSelector((state) => currentProProfileSelector(state)?.id));
  const { uuid, photos, imageUrl } = newClassified;

  return (
    <ScreenFrame
      statusBar={null}
      footer={<PublishButton text={t('submit')} isDisabled={isRefused} isFirstPublication={isClassifiedCreation} />}
    >
      {!!uuid && (
        <ClassifiedContext value={ad}>
          <ScrollView testID="ad-preview" bounces={false}>
            {!!photos?.length && (
              <ImagesCarousel images={photos} defaultImage={imageUrl ? { uri: imageUrl } : undefined} />
            )}
            <View style={styles.sections}>
              <ClassifiedTitleSection />
              <ClassifiedStatisticsSection />
              <ClassifiedProProfileSummarySection />
              <ExtraFieldsSection />
              <ClassifiedAttributesSection />
              <ClassifiedDescriptionSection />
              <ClassifiedPriceTableSection />
              <ClassifiedAgencyNotOkSection />
              <ClassifiedAddressSection displayMap={hasMap} />
              <ClassifiedOwnerProfileSection isPressable={false} />
            </View>
          </ScrollView>
        </ClassifiedContext>
      )}
    </ScreenFrame>
  );
}

/** Stays as long as the button is held: it alone says why. */
const REFUSED_FIELDS_TOAST = { toast: 'ad preview' };

/** No card is here to show a refusal, so a toast names the fields. They are corrected on the overview. */
function useIsPublicationRefused() {
  const dispatch = useDispatch();
  // After the publication a new ad may be begun over this screen.
  const hasAd = useHasAd();
  const violations = useTypedSelector(selectors.violations);
  const refusedFields = Object.entries(violations ?? {}).flatMap(([name, message]) => (message ? name : []));
  const [isRefused, setIsRefused] = useState(refusedFields.length > 0);

  useUpdate(() => {
    const fields = refusedFields.filter((name) => name !== 'global');
    if (!hasAd || isRefused || !fields.length) return;
    const labels = fields.filter(isNamedField).map((name) => getClassifiedTranslation(name).toLowerCase());
    const labelParams = { field: labels.join(', '), count: labels.length };
    setIsRefused(labels.length > 0);
    const failure = labels.length
      ? { ...REFUSED_FIELDS_TOAST, text: t('errors.publishingErrorField', labelParams) }
      : PUBLICATION_TOAST;
    dispatch(tellFailure(failure));
  }, [violations]);
  useEffect(() => () => void dispatch(withdrawFailure(REFUSED_FIELDS_TOAST)), [dispatch]);

  return isRefused;
}

const styles = StyleSheet.create({ sections: { ...PAGE_COLUMN, paddingBottom: METRICS.SPACING_40 } });
