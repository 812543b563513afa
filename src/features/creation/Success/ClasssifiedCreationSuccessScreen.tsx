import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { isVacationRental } from '@/core/isVacationRental';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToOptionsAction } from '@/links/destinations/webViews';
import { useNavigation } from '@/navigation/useNavigation';
import { IconCalendarIllustrated, IconChecked, IconStarPlus } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { InfoCard } from '@/ui/card/InfoCard';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import { BulletList } from '@/ui/row/BulletList';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { breakableEmail } from '@/ui/text/breakableEmail';
import { RichText } from '@/ui/text/RichText';
import { t } from './texts';
import { useConfirmation } from './useConfirmation';

const OPTIONS_INVITATION = {
  Icon: IconStarPlus,
  title: 'title',
  points: ['list1', 'list2', 'list3', 'list4'],
} as const;
const CALENDAR_INVITATION = {
  Icon: IconCalendarIllustrated,
  title: 'titleVacation',
  points: ['listVacation1', 'listVacation2', 'listVacation3'],
} as const;

/** The ad has been received. A host is invited to their calendar, anyone else to the paid options. */
export default function ClasssifiedCreationSuccessScreen() {
  const dispatch = useDispatch();
  const { params } = useNavigation<'ADD_CREATION_SUCCESS_SCREEN'>().state;
  const { classified, goToClassified, goToCalendar } = useConfirmation(
    'ClasssifiedCreationSuccessScreen',
    !!params?.isClassifiedCreation,
    params?.classified,
  );
  const email = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.email);
  const hasBoosters = useFeatureFlag(NewFeaturesEnum.PRO_PROFILE_BOOSTER)?.isUsed && classified.isPro;
  const { top } = useSafeAreaInsets();
  useAndroidBackButton(() => true);

  const { slug } = classified;
  const isRental = isVacationRental(classified);
  const offersOptions = !!slug && !hasBoosters;
  const { Icon, title, points } = isRental ? CALENDAR_INVITATION : OPTIONS_INVITATION;

  const buttons = isRental ? (
    <FullWidthButton text={t('updateCalendar')} onPress={goToCalendar} />
  ) : (
    <>
      {offersOptions && (
        <FullWidthButton
          text={t('addOptions')}
          label={TOUCH.SEE_AD}
          onPress={() => dispatch(navigateToOptionsAction(slug))}
        />
      )}
      <FullWidthButton
        type={offersOptions ? 'secondary' : 'primary'}
        text={t('seeClassified')}
        label={TOUCH.SEE_AD}
        onPress={goToClassified}
      />
    </>
  );

  return (
    <ScreenFrame footer={buttons}>
      <ScreenScrollView style={{ marginTop: top }}>
        <InfoCard
          icon={<IconChecked size={16} color={COLORS.PAPER_1} />}
          title={t('tipTitle')}
          textComponent={<RichText>{t('tipDescription', { email: breakableEmail(email ?? '') })}</RichText>}
        />
        <View style={styles.invitation}>
          <Icon size={64} />
          <Text role="heading" size="h3" fontWeight={600} style={styles.title}>
            {t(title)}
          </Text>
          <BulletList isRich items={points.map((key) => ({ key, text: t(key) }))} style={styles.points} />
        </View>
      </ScreenScrollView>
    </ScreenFrame>
  );
}

const { SPACING_24 } = METRICS;

const styles = StyleSheet.create({
  invitation: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING_24, paddingTop: SPACING_24 },
  title: { lineHeight: 32, textAlign: 'center', color: COLORS.BLACK },
  points: { maxWidth: '100%' },
});
