import { useMemo, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type ScrollViewProps } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  type DerivedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { isIos } from '@/core/flavour';
import { normalizePerson } from '@/core/member/normalizePerson';
import type { User } from '@/core/member/User';
import { AvatarWithBadge } from '@/domain/members/components/AvatarWithBadge';
import { IconArrowNavLeft } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { BackButton } from '@/ui/header/BackButton';
import { FocusedStatusBar } from '@/ui/header/FocusedStatusBar';
import { DEFAULT_HEADER_HEIGHT, Header } from '@/ui/header/Header';
import { AppImage } from '@/ui/image/AppImage';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { profileAnimations, TRAVEL } from './profileAnimations';
import { userProfileScreenT as t } from './texts';

const AVATAR_SIZE = 80;
const BAND_HEIGHT = 112;
const END_ROOM = 200;

type Looks = DerivedValue<ReturnType<typeof profileAnimations>>;

function StatusBar({ looks }: { looks: Looks }) {
  const [isDark, setIsDark] = useState(false);
  useAnimatedReaction(
    () => looks.get().isStatusBarDark,
    (now, before) => {
      if (now !== before) scheduleOnRN(setIsDark, now);
    },
  );
  return <FocusedStatusBar barStyle={isDark ? 'dark-content' : 'light-content'} />;
}

function Backdrop({ picture, looks }: { picture?: string; looks: Looks }) {
  const { top } = useSafeAreaInsets();
  const wrapperStyle = useAnimatedStyle(() => looks.get().blurredImageWrapperStyle);
  const blurStyle = useAnimatedStyle(() => looks.get().blurredImageStyle);
  const veilStyle = useAnimatedStyle(() => looks.get().darkOverlayStyle);

  return (
    <Animated.View aria-hidden style={[styles.backdrop, wrapperStyle]}>
      {!!picture && (
        <>
          <AppImage source={{ uri: picture }} style={StyleSheet.absoluteFill} />
          <Animated.View style={[StyleSheet.absoluteFill, blurStyle]}>
            <AppImage source={{ uri: picture }} blurRadius={isIos() ? 5 : 2} style={StyleSheet.absoluteFill} />
          </Animated.View>
        </>
      )}
      <Animated.View style={[StyleSheet.absoluteFill, styles.veil, veilStyle]} />
      {/* Only a drawing: the header's button lies right over it, and takes the press while it is still unseen. */}
      <View style={[styles.arrow, { top }]}>
        <IconArrowNavLeft color={COLORS.WHITE} />
      </View>
    </Animated.View>
  );
}

interface Props {
  user?: Partial<User>;
  scrollViewRef: Ref<Animated.ScrollView>;
  readerProps: ScrollViewProps;
  children: ReactNode;
}

/** A white card that scrolls over the member's picture. Their avatar rides on its edge, up into the header. */
export function ProfileFrame({ user, scrollViewRef, readerProps, children }: Props) {
  const { top } = useSafeAreaInsets();
  const person = useMemo(() => normalizePerson({ user }), [user]);

  const y = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => y.set(contentOffset.y));
  const looks = useDerivedValue(() => profileAnimations(y.get(), top));
  const headerBarStyle = useAnimatedStyle(() => {
    const { headerStyle } = looks.get();
    // An iPhone passes no touch to a view that is wholly transparent, and the back button lies in this one.
    return { ...headerStyle, opacity: Math.max(headerStyle.opacity, 0.02) };
  });
  const avatarStyle = useAnimatedStyle(() => looks.get().userImageStyle);

  return (
    <ScreenFrame statusBar={null}>
      <StatusBar looks={looks} />
      <View style={styles.layers}>
        <Backdrop picture={person.pictureUrl} looks={looks} />
        <Header isAbsolute left={<BackButton aria-label={t('accessibility.navigateBack')} />} style={headerBarStyle} />
        <Animated.ScrollView
          {...readerProps}
          ref={scrollViewRef}
          onScroll={scrollHandler}
          scrollEventThrottle={16}
          contentContainerStyle={styles.content}
        >
          <View style={styles.card}>
            <View style={PAGE_COLUMN}>{children}</View>
          </View>
        </Animated.ScrollView>
        <Animated.View testID="profile_avatar" pointerEvents="none" style={[styles.band, avatarStyle]}>
          <AvatarWithBadge person={person} size={AVATAR_SIZE} />
        </Animated.View>
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  layers: { flex: 1, overflow: 'hidden' },
  backdrop: { position: 'absolute', top: 0, width: '100%', aspectRatio: 1, backgroundColor: COLORS.PAPER_2 },
  veil: { backgroundColor: COLORS.BLACK },
  arrow: {
    position: 'absolute',
    width: DEFAULT_HEADER_HEIGHT,
    height: DEFAULT_HEADER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  content: { flexGrow: 1, paddingTop: TRAVEL + BAND_HEIGHT / 2 },
  card: { flexGrow: 1, paddingBottom: END_ROOM, borderRadius: 16, backgroundColor: COLORS.WHITE },
  band: {
    position: 'absolute',
    top: 0,
    zIndex: 3,
    width: '100%',
    height: BAND_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
