import { ActivityIndicator, StyleSheet } from 'react-native';
import type { AuthenticationMethod } from '@/core/member/CurrentUserSlice';
import type { Provider } from '@/domain/account/model/SignInMethod';
import { IconApple, IconFacebookCircle, IconGoogle } from '@/theme/icons/icons';
import { COLORS, IS_NARROW, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { t } from './texts';

const NARROW_WIDTH = 380;
const ICON_SIZE = 20;
const ICONS = {
  google: <IconGoogle size={ICON_SIZE} />,
  facebook: <IconFacebookCircle size={ICON_SIZE} />,
  apple: <IconApple size={ICON_SIZE} color={COLORS.BLACK} />,
};

interface Props {
  provider: Provider;
  methodFetching?: AuthenticationMethod;
  onPress(): void;
}

export function ProviderButton({ provider, methodFetching, onPress }: Props) {
  const isFetching = methodFetching === provider;
  return (
    <FullWidthButton
      type="secondary"
      text={t(`connectButton.${provider}`)}
      icon={isFetching ? <ActivityIndicator aria-hidden size="small" color={COLORS.BRAND} /> : ICONS[provider]}
      outwardAlignedIcons
      aria-busy={isFetching}
      isDisabled={!!methodFetching}
      onPress={onPress}
      textStyle={[styles.text, IS_NARROW && styles.small]}
    />
  );
}

const styles = StyleSheet.create({
  // As much as the icon takes on the left, which centres the text. A narrow phone needs that room for the words.
  text: { marginRight: METRICS.WIDTH < NARROW_WIDTH ? 0 : ICON_SIZE + METRICS.SPACING_12 },
  small: { fontSize: 14 },
});
