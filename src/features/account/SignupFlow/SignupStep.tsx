import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { StatusType } from '@/core/StatusType';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import type { ButtonProps } from '@/ui/button/Button';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Card } from '@/ui/card/Card';
import { BackButton } from '@/ui/header/BackButton';
import { Header } from '@/ui/header/Header';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { ErrorNotification } from '@/ui/progress/ErrorNotification';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { withoutHyphenBreaks } from '../withoutHyphenBreaks';

const BAND_SHARE = 0.24;

interface Attempt {
  errorTitle: string;
  statusType: StatusType;
  statusText?: string;
}

/** A failure from before the step was opened isn't told again. */
function FailureBanner({ errorTitle, statusType, statusText }: Attempt) {
  const [isVisible, setIsVisible] = useState(false);
  // Kept apart from the store's text, which the next attempt clears while the banner still slides away.
  const [error, setError] = useState<string>();

  useUpdate(() => {
    setIsVisible(statusType === 'REJECTED');
    if (statusType === 'REJECTED') setError(statusText || undefined);
  }, [statusType, statusText]);

  return (
    <ErrorNotification isVisible={isVisible} title={errorTitle} error={error} onClose={() => setIsVisible(false)} />
  );
}

interface Props {
  title: string;
  hasBackButton?: boolean;
  /** The fields. */
  children: ReactNode;
  underCard?: ReactNode;
  button: ButtonProps;
  /** The request whose failure this step reports. */
  attempt?: Attempt;
}

/** The frame of a step of the sign-up: a card that overlaps a coloured band, and the button that leads on. */
export function SignupStep({ title, hasBackButton = true, children, underCard, button, attempt }: Props) {
  const { height } = useWindowDimensions();

  return (
    <ScreenFrame
      statusBar="light"
      footer={<FullWidthButton {...button} />}
      over={attempt && <FailureBanner {...attempt} />}
    >
      <View style={[styles.band, { height: height * BAND_SHARE }]} />
      <Header left={hasBackButton && <BackButton iconColor={COLORS.WHITE} />} style={styles.header} />
      <ScreenScrollView contentContainerStyle={styles.page}>
        <Card hasShadow style={styles.card}>
          <Text role="heading" size={22} fontWeight={600} style={styles.title}>
            {withoutHyphenBreaks(title)}
          </Text>
          {children}
        </Card>
        {underCard}
      </ScreenScrollView>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, width: '100%', backgroundColor: COLORS.BRAND },
  header: { backgroundColor: COLORS.TRANSPARENT },
  page: { paddingHorizontal: METRICS.SPACING_16 },
  card: { gap: METRICS.SPACING_8, padding: METRICS.SPACING_16, borderRadius: METRICS.GRID_4 },
  title: {
    marginTop: METRICS.SPACING_8,
    marginBottom: METRICS.SPACING_20,
    lineHeight: 30,
    textAlign: 'center',
    color: COLORS.BLACK,
  },
});
