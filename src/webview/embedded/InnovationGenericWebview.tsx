import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logger } from '@/core/logger';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { Screen } from '@/ui/screen/Screen';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { CustomWebview, type CustomWebviewProps } from '../CustomWebview';
import { PageLoader } from '../PageLoader';

/** A page that comes sooner looks like any other screen. */
const LOADER_DELAY = 1000;

interface Props extends CustomWebviewProps {
  errorMessage: { title: string; content: string };
}

/** The whole screen of a web application that draws its own header and passes for a native one. */
export function InnovationGenericWebview({ errorMessage, ...webView }: Props) {
  const { top, right, bottom, left } = useSafeAreaInsets();
  const [isSlow, setIsSlow] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  useTimeout(() => setIsSlow(true), LOADER_DELAY);

  if (hasFailed) {
    return (
      <Screen header="bar" title={errorMessage.title} scrolls={false}>
        <View role="alert" style={styles.failure}>
          <Text style={styles.text}>{errorMessage.content}</Text>
        </View>
      </Screen>
    );
  }

  const insetsScript = `window.ReactNativeWebViewInsets = ${JSON.stringify({ top, right, bottom, left })};`;
  return (
    <ScreenFrame>
      <CustomWebview
        {...webView}
        containerStyle={{ marginTop: top }}
        // Early, for the page's first layout; and again after it, since Android may miss the early moment.
        injectedJavaScriptBeforeContentLoaded={insetsScript}
        injectedJavaScript={insetsScript}
        renderLoading={() => (isSlow ? <PageLoader /> : <View style={StyleSheet.absoluteFill} />)}
        onError={({ nativeEvent }) => {
          logger.warn('An embedded service did not load:', nativeEvent.description);
          setHasFailed(true);
        }}
        onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= 500 && setHasFailed(true)}
        overScrollMode="never"
        bounces={false}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', padding: METRICS.SPACING_24 },
  text: { color: COLORS.BLACK, textAlign: 'center' },
});
