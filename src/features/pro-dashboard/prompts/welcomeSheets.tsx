/*
 * Provides two sheets for a new professional: congratulations on the created profile, and a
 * welcome with tips. Both are controlled, so the parent owns `isVisible` and must change it when a
 * callback asks.
 */
import { StyleSheet } from 'react-native';
import { proModalT as t } from '@/domain/pros/components/texts';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import { proTradeTracking } from '@/domain/pros/model/proTracking';
import { IconCheck } from '@/theme/icons/icons';
import { RocketMan } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { RichText } from '@/ui/text/RichText';
import { TextList } from '@/ui/text/TextList';

/**
 * `as const` keeps the names as literal types, so the text keys built from them aren't plain
 * strings. The tips appear in this order.
 */
const TIPS = ['tips1', 'tips2', 'tips3'] as const;

interface SuccessProps {
  isVisible: boolean;
  setModalVisible(isVisible: boolean): void;
  navigateToAdCreationAction(): void;
}

export function ProProfileSuccessCreationModal(props: SuccessProps) {
  const { isVisible, setModalVisible, navigateToAdCreationAction } = props;
  const proProfile = useCurrentProProfile();
  const close = () => setModalVisible(false);

  // Runs from `onShown`, not during render, so rendering again doesn't send the event again.
  // Without a profile the fields fall back to strings.
  const track = () =>
    trackQvlEvent('pro - onboarding pro created page viewed', {
      id_pro: proProfile?.id ?? '',
      activity_category: proProfile?.activityCategory ?? '',
      ...proTradeTracking(proProfile),
    });

  // Closes before it navigates, so the parent hears `false` first and the ad doesn't start over an
  // open sheet.
  function createAd() {
    close();
    navigateToAdCreationAction();
  }

  return (
    <NoticeSheet
      isVisible={isVisible}
      onClose={close}
      onShown={track}
      title={t('creationSuccess.title')}
      titleSize={28}
      text={t('creationSuccess.paragraph1')}
      buttons={[
        { text: t('creationSuccess.cta1'), onPress: createAd },
        { text: t('creationSuccess.cta2'), type: 'secondary', onPress: close },
      ]}
    >
      <RichText style={styles.text}>{t('creationSuccess.paragraph2')}</RichText>
    </NoticeSheet>
  );
}

interface OnboardingProps {
  isVisible: boolean;
  isLoading: boolean;
  /** Also when the sheet is dismissed. It must hide the sheet. */
  onButtonPress(): void;
}

/**
 * The button and the sheet's own dismissal share one handler. A press calls `onButtonPress` and
 * the parent hides the sheet; when the sheet then reports its closing, `isVisible` is already
 * false and nothing more happens. A parent that left it true would be called twice.
 */
export function ProProfileOnboardingModal({ isVisible, isLoading, onButtonPress }: OnboardingProps) {
  // The sheet also reports the closing that its button has asked for.
  const acknowledge = () => isVisible && onButtonPress();

  return (
    <NoticeSheet
      isVisible={isVisible}
      onClose={acknowledge}
      picture={<RocketMan />}
      title={t('onBoarding.title')}
      titleSize="h2"
      buttons={[{ text: t('onBoarding.button'), isLoading, onPress: acknowledge }]}
    >
      <Text fontWeight={600} style={styles.text}>
        {t('onBoarding.introduction')}
      </Text>
      <TextList
        listIcon={<IconCheck size={16} color={COLORS.SUCCESS} />}
        sentencesList={TIPS.map((tip) => ({ text: t(`onBoarding.${tip}`) }))}
      />
    </NoticeSheet>
  );
}

const styles = StyleSheet.create({ text: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK } });
