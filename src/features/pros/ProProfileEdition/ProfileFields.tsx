import { useWatch } from 'react-hook-form';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isProProfileLight, VISIBILITY_PRO_SEARCH_ENUM, type ProProfile } from '@/domain/members/model/pro/ProProfile';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { TextInput } from '@/forms/text/TextInput';
import { IconSecurity } from '@/theme/icons/icons';
import { scale } from '@/theme/tokens';
import { ActivityCategoryField } from '../form/ActivityCategoryField';
import { JobField, LocationField, PhoneNumberField, ProTextField } from '../form/profileFields';
import { useProForm } from '../form/ProForm';
import { ProFormSection } from '../form/ProFormSection';
import { t as fieldT } from '../form/texts';
import { OTHER_CATEGORY } from './editedProfile';
import { t } from './texts';
import { ProProfileValues } from './values/ProProfileValues';
import { VisibilityProSearchField } from './VisibilityProSearchField';

export function ProfileFields({ proProfile }: { proProfile?: ProProfile }) {
  const { control } = useProForm().form;
  const category = useWatch({ control, name: 'activityCategory' });
  const fullName = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.fullName);
  const hasValues = useFeatureFlag(NewFeaturesEnum.PRO_PROFILE__PRO_PROFILE_VALUES)?.isUsed;

  return (
    <>
      <ProFormSection title={t('sections.professional')}>
        <TextInput
          label={fieldT('firstName.label')}
          placeholder={fieldT('firstName.placeholder')}
          helpText={fieldT('firstName.help')}
          value={fullName ?? ''}
          editable={false}
          renderRightComponent={({ color }) => <IconSecurity size={scale(20)} color={color} />}
        />
        <PhoneNumberField />
        <ProTextField name="title" />
        <ProTextField name="activityDescription" />
      </ProFormSection>

      <ProFormSection title={t('sections.activity')}>
        <ActivityCategoryField />
        {category === OTHER_CATEGORY && <ProTextField name="activityCategoryOther" />}
        <JobField />
        <LocationField />
        {proProfile?.visibilityProSearch !== VISIBILITY_PRO_SEARCH_ENUM.DENIED && (
          <VisibilityProSearchField isLight={isProProfileLight(proProfile)} />
        )}
      </ProFormSection>

      <ProFormSection title={t('sections.company')}>
        <ProTextField name="siren" />
        <ProTextField name="website" />
        <ProTextField name="companyName" />
        <ProTextField name="legalName" />
        <ProTextField name="companyDescription" />
      </ProFormSection>

      {hasValues && <ProProfileValues />}
    </>
  );
}
