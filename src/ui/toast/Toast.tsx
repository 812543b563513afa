import { useCallback } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { ToastMessageType, type ToastMessage } from '@/core/toast/ToastSlice';
import { IconChecked, IconCross, IconDelete, IconInformation } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useAnnouncement } from '../hooks/useAnnouncement';
import { ShadowView } from '../layout/ShadowView';
import { RichText } from '../text/RichText';
import { withoutMarkup } from '../text/xmlParser';
import { t } from './texts';
import { useSwipeToDismiss } from './useSwipeToDismiss';

const STYLES_BY_TYPE = {
  error: { border: COLORS.ERROR, icon: <IconDelete size={16} color={COLORS.ERROR} /> },
  info: { border: COLORS.INFO, icon: <IconInformation size={16} color={COLORS.INFO} /> },
  success: { border: COLORS.BRAND, icon: <IconChecked size={16} /> },
};

interface Props extends ToastMessage {
  onDismiss(uuid: string): void;
}

export function Toast({ title, text, type, uuid, onDismiss }: Props) {
  const dismiss = useCallback(() => onDismiss(uuid), [onDismiss, uuid]);
  const { gesture, swipeStyle } = useSwipeToDismiss(`swipe-${uuid}`, dismiss);
  const { border, icon } = STYLES_BY_TYPE[type] ?? STYLES_BY_TYPE.info;
  useAnnouncement([title, withoutMarkup(text)].filter(Boolean).join('. '));

  return (
    <GestureDetector gesture={gesture}>
      <Animated.View role="alert" style={swipeStyle}>
        <ShadowView elevationLevel={2} style={[styles.card, { borderLeftColor: border }]}>
          <View style={styles.icon}>{icon}</View>
          <View style={styles.texts}>
            {!!title && (
              <Text size={14} fontWeight={600} style={[styles.text, styles.title]}>
                {title}
              </Text>
            )}
            <RichText size={14} fontWeight={400} style={styles.text}>
              {text}
            </RichText>
          </View>
          {type === ToastMessageType.ERROR && (
            <Pressable role="button" aria-label={t('close')} onPress={dismiss} style={styles.close}>
              <IconCross size={12} color={COLORS.GREY_3} />
            </Pressable>
          )}
        </ShadowView>
      </Animated.View>
    </GestureDetector>
  );
}

const { SPACING_4, SPACING_8, SPACING_12 } = METRICS.SCALED;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: SPACING_12,
    borderLeftWidth: 4,
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
  },
  icon: { marginTop: 2, marginRight: SPACING_12 },
  texts: { flex: 1 },
  text: { lineHeight: 20, color: COLORS.BLACK },
  title: { marginBottom: SPACING_4 },
  // The cross is small: its button reaches into the card's padding.
  close: {
    margin: -SPACING_12,
    marginLeft: 0,
    padding: SPACING_12,
    paddingTop: SPACING_12 + 4,
    paddingLeft: SPACING_8,
  },
});
