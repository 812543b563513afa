import type { Action } from '@reduxjs/toolkit';
import { StyleSheet, type TouchableOpacityProps } from 'react-native';
import { useDispatch } from 'react-redux';
import { LoginSlice } from '@/domain/account/store/LoginSlice';
import { OauthAppleSlice } from '@/domain/account/store/OauthAppleSlice';
import { IconApple, IconFacebook, IconGoogle } from '@/theme/icons/icons';
import { COLORS, scale } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';

type LogWithButtonProvider = 'Apple' | 'Facebook' | 'Google';
type LogWithButtonType = 'SignIn' | 'SignUp';

const ICON_SIZE = scale(20);

// Black and blue are the providers' own, which their rules prescribe.
const LOOKS = {
  Apple: { colors: { backgroundColor: 'black' }, icon: <IconApple size={ICON_SIZE} /> },
  Facebook: { colors: { backgroundColor: '#4267b2' }, icon: <IconFacebook size={ICON_SIZE} color={COLORS.WHITE} /> },
  Google: {
    colors: { backgroundColor: COLORS.WHITE, borderColor: COLORS.GREY_2 },
    icon: <IconGoogle size={ICON_SIZE} />,
  },
};

const REQUESTS: Record<LogWithButtonType, Partial<Record<LogWithButtonProvider, () => Action>>> = {
  SignIn: {
    Apple: LoginSlice.actions.requestAppleSignIn,
    Facebook: LoginSlice.actions.requestFacebookSignIn,
    Google: LoginSlice.actions.requestGoogleSignIn,
  },
  SignUp: { Apple: OauthAppleSlice.actions.requestSignup },
};

interface Props extends Omit<TouchableOpacityProps, 'onPress' | 'children'> {
  provider: LogWithButtonProvider;
  type: LogWithButtonType;
  size?: number;
}

/** A provider's logo in a square. Only Apple makes new accounts. */
export function LogWithButton({ provider, type, size = 44, style, ...rest }: Props) {
  const dispatch = useDispatch();
  const { colors, icon } = LOOKS[provider];

  function press() {
    if (type === 'SignIn') trackQvlEvent('user sign in', { provider: provider.toLowerCase() });
    const request = REQUESTS[type][provider];
    if (request) dispatch(request());
  }

  return (
    <TrackedTouchableOpacity
      aria-label={provider}
      hitSlop={2}
      {...rest}
      label={`${type}_${provider}`}
      onPress={press}
      style={[styles.square, colors, { width: size, height: size }, style]}
    >
      {icon}
    </TrackedTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 10,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: COLORS.TRANSPARENT,
  },
});
