/*
 * Tells a professional what their profile or subscription means for the ad, and leads them to
 * create a profile or publish it again. `EligibilityCards` picks the card. The general card and
 * the job card both get their creation action from `useProCreation` but ask for it differently, so
 * they can lead to different screens. The subscription notice has no action at all.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { useProCreation } from '@/domain/pros/hooks/useProCreation';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToProProfileLandingPageWebScreen } from '@/navigation/destinations/professionals';
import { navigateToProProfile } from '@/navigation/destinations/proProfile';
import { IconMibbleThumbUpTie } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Button } from '@/ui/button/Button';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { SHADOWS } from '@/ui/layout/SHADOWS';
import { ClickableText } from '@/ui/text/ClickableText';
import { proCardT as t } from './texts';

/**
 * Recommends a profile without holding the ad back, since the start button stays in the footer. It
 * offers two ways on: reading about the profile on a web page, or creating one.
 */
export function ProProfileMandatoryCard() {
  const dispatch = useDispatch();
  // The flag can be absent, in which case `isUsed` is undefined and the onboarding isn't
  // requested. With only `PRO_PROFILE_OFFERS` on, the button leads to 'PRO_PROFILE_EDITION',
  // whereas the job card's leads to 'PRO_CREATION_SCREEN'.
  const createProfileAction = useProCreation(useFeatureFlag(NewFeaturesEnum.PRO_PROFILE_ONBOARDING)?.isUsed);
  return (
    <View style={[styles.card, styles.centred]}>
      <Text role="heading" fontWeight={600} style={styles.line}>
        {t('title')}
      </Text>
      <Text style={styles.line}>{t('description')}</Text>
      <ClickableText
        label="AD_CREATION_KNOW_MORE_ABOUT_PRO_PROFILE"
        fontWeight={600}
        onPress={() => dispatch(navigateToProProfileLandingPageWebScreen())}
        style={styles.link}
      >
        {t('linkText')}
      </ClickableText>
      <FullWidthButton
        text={t('acceptRequestButtonText')}
        label="AD_CREATION_CREATE_PRO_BUTTON_CLICKED"
        onPress={() => dispatch(createProfileAction())}
        style={styles.button}
      />
    </View>
  );
}

/**
 * Warns that such ads have to be paid for, and doesn't prevent starting one. In the screen's tests
 * it shows for a published real estate profile and is gone once that profile has an
 * `activeSubscriptionId`.
 */
export function NoSubscriptionMessage() {
  return (
    <View style={styles.card}>
      <Text role="heading" size={16} fontWeight={600} style={styles.notice}>
        {t('titleInfo')}
      </Text>
      <Text size={14} style={styles.notice}>
        {t('descriptionInfo')}
      </Text>
    </View>
  );
}

/** `proProfile`: one that was unpublished, and can be published again from its dashboard. */
export function ProProfileJobMandatory({ proProfile }: { proProfile?: ProProfile }) {
  const dispatch = useDispatch();
  // Always `true` here, whatever the onboarding flag says, unlike in `ProProfileMandatoryCard`.
  // Hooks can't be called conditionally, so it also runs when there is a profile to reactivate.
  const createProfileAction = useProCreation(true);

  function press() {
    // An existing profile is opened, not duplicated. The early return also keeps the event below
    // for members who really go on to create one.
    if (proProfile?.id) return dispatch(navigateToProProfile(proProfile.id));
    trackQvlEvent('pro - ad creation component create pro profile btn clicked');
    // `createProfileAction` builds the action, so it has to be called before the result is
    // dispatched.
    dispatch(createProfileAction());
  }

  // The card is the only way on for a blocked job, as the screen then drops its footer. Heading
  // and button change together: with a profile they speak of reactivating it, without one of
  // creating it, while the description is the same for both.
  return (
    <View style={[styles.card, styles.centred, styles.raised]}>
      <IconMibbleThumbUpTie />
      <Text role="heading" size={18} fontWeight={700} style={styles.line}>
        {t(`jobProProfileMandatoryBanner.${proProfile ? 'titleReactivate' : 'title'}`)}
      </Text>
      <Text size={16} style={styles.line}>
        {t('jobProProfileMandatoryBanner.description')}
      </Text>
      <Button
        size="medium"
        text={t(`jobProProfileMandatoryBanner.${proProfile ? 'buttonReactivate' : 'button'}`)}
        onPress={press}
        style={styles.jobButton}
      />
    </View>
  );
}

/**
 * Styles are applied in array order, so `raised` must follow `card` for its white to replace the
 * paper colour.
 */
const styles = StyleSheet.create({
  card: { gap: METRICS.SPACING_8, padding: METRICS.SPACING_20, borderRadius: 8, backgroundColor: COLORS.PAPER_3 },
  centred: { alignItems: 'center' },
  raised: { backgroundColor: COLORS.WHITE, boxShadow: SHADOWS.soft },
  line: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  notice: { lineHeight: 22, color: COLORS.BLACK },
  link: { color: COLORS.BRAND },
  button: { marginTop: METRICS.SPACING_8 },
  jobButton: { minWidth: 225, maxWidth: '100%' },
});
