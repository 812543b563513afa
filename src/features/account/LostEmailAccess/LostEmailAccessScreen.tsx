/*
 * Guides a member who can no longer read their mailbox to write to the support team, with a mail
 * already filled in. A press on the button first withdraws the failure left by an earlier attempt,
 * then builds the mail link from the translated subject and body and opens it. If that throws, the
 * error is logged and a toast gives the address, so the member can still write by hand.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { logger } from '@/core/logger';
import { buildEmailLink } from '@/links/addresses/contactLinks';
import { QVL_EMAILS } from '@/links/addresses/QVL_EMAILS';
import { checkAndOpenURL } from '@/links/outside/checkAndOpenURL';
import { tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import { EnvelopeDrawing } from '@/theme/illustrations/illustrations';
import { METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Screen } from '@/ui/screen/Screen';
import { Bullets } from '@/ui/text/Bullets';
import { withoutHyphenBreaks } from '../withoutHyphenBreaks';
import { t } from './texts';

/**
 * Used both to withdraw and to tell the failure, so a second press takes back the message of the
 * first before it tries again.
 */
const MAIL_TOAST = { toast: 'lost-email-access' };

export default function LostEmailAccessScreen() {
  const dispatch = useDispatch();

  async function writeToSupport() {
    dispatch(withdrawFailure(MAIL_TOAST));
    try {
      await checkAndOpenURL(buildEmailLink(QVL_EMAILS.SUPPORT, t('email.subject'), t('email.body')));
    } catch (error) {
      logger.warn('No mail to the support team could be opened', error);
      // Without a mail application, nothing else would tell the member where to write.
      dispatch(tellFailure({ ...MAIL_TOAST, text: t('cannotOpenMail', { address: QVL_EMAILS.SUPPORT }) }));
    }
  }

  return (
    <Screen title={withoutHyphenBreaks(t('title'))}>
      <View style={styles.page}>
        <View style={styles.drawing}>
          <EnvelopeDrawing />
        </View>
        <Bullets lines={[t('instructions1'), t('instructions2')]} />
        <FullWidthButton text={t('button')} onPress={writeToSupport} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: METRICS.SPACING_32 },
  drawing: { alignItems: 'center' },
});
