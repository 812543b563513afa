import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedTextHeader } from '../header/AnimatedTextHeader';
import { BackButton } from '../header/BackButton';
import { Header } from '../header/Header';
import { PAGE_COLUMN } from '../layout/PAGE_COLUMN';
import { ScreenFrame, type ScreenFrameProps } from './ScreenFrame';
import { ScreenScrollView } from './ScreenScrollView';

interface Props extends ScreenFrameProps, Pick<ComponentProps<typeof AnimatedTextHeader>, 'displayTagTheme'> {
  title?: string;
  /** A large title that slides into the bar, or the plain bar. */
  header?: 'animated' | 'bar';
  /** The back button by default; `null` for nothing. */
  left?: ReactNode;
  right?: ReactNode;
  /**
   * False when the child fills the page by itself, without margins. The large title follows a list by itself, and lies
   * over its top: what stands above the rows goes into the list's header.
   */
  scrolls?: boolean;
}

/** The frame of a screen: header, body and footer. Around any other header, use `ScreenFrame`. */
export function Screen({
  title,
  displayTagTheme,
  header = 'animated',
  left = <BackButton />,
  right,
  scrolls = true,
  children,
  ...frameProps
}: Props) {
  const body = scrolls ? <ScreenScrollView>{children}</ScreenScrollView> : <View style={styles.body}>{children}</View>;

  return (
    <ScreenFrame {...frameProps}>
      {header === 'bar' ? (
        <>
          <Header title={title} left={left} right={right} hasBorder={!!title} />
          {body}
        </>
      ) : (
        <AnimatedTextHeader
          isScrollable
          title={title}
          displayTagTheme={displayTagTheme}
          leftComponent={left}
          rightComponent={right}
        >
          {body}
        </AnimatedTextHeader>
      )}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ body: { ...PAGE_COLUMN, flex: 1 } });
