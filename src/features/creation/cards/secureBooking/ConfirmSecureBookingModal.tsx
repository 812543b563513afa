import { StyleSheet, View } from 'react-native';
import { IconCross, IconElectricPlug } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { useOnMountTrackingEvent } from '@/tracking/useOnMountTrackingEvent';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { RichText } from '@/ui/text/RichText';
import type { ConfirmationProps } from '../../sheets/withConfirmationModal';
import { confirmationT as t } from './texts';

const ARGUMENTS = ['argument1', 'argument2', 'argument3'] as const;

/** What a host gives up with online booking. Dismissing it keeps the option. */
export function ConfirmSecureBookingModal({ isVisible, onSubmit }: ConfirmationProps) {
  // It is mounted with its card: the event counts the hosts who were offered the choice.
  useOnMountTrackingEvent('vacation booking - booking disabled popup viewed');
  const keepOption = () => onSubmit(false);

  return (
    <NoticeSheet
      isVisible={isVisible}
      onClose={keepOption}
      picture={
        <View style={styles.picture}>
          <IconElectricPlug size={40} />
        </View>
      }
      title={t('title')}
      titleSize="h4"
      text={t('subtitle')}
      buttons={[
        { text: t('confirm'), onPress: keepOption },
        { text: t('deactivate'), type: 'secondary', onPress: () => onSubmit(true) },
      ]}
    >
      {ARGUMENTS.map((key) => (
        <ListArgument key={key} text={t(key)} />
      ))}
    </NoticeSheet>
  );
}

function ListArgument({ text }: { text: string }) {
  return (
    <View style={styles.argument}>
      <View style={styles.cross}>
        <IconCross size={16} color={COLORS.ERROR} />
      </View>
      <RichText style={styles.text}>{text}</RichText>
    </View>
  );
}

const styles = StyleSheet.create({
  // With the notice's own margins it is 80 high.
  picture: { height: 64, justifyContent: 'center' },
  argument: { flexDirection: 'row', gap: METRICS.SPACING_12 },
  cross: { marginTop: METRICS.SPACING_2 },
  text: { flex: 1, lineHeight: 20, color: COLORS.BLACK },
});
