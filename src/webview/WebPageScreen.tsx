import type { ReactNode } from 'react';
import { BackButton } from '@/ui/header/BackButton';
import { Header } from '@/ui/header/Header';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { CustomWebview, type CustomWebviewProps } from './CustomWebview';
import { useWebPageEnds } from './useWebPageEnds';
import type { WebPageEnd } from './webPageEnds';

type Watched = 'initialUrl' | 'onNavigationStateChange' | 'onShouldStartLoadWithRequest';

/** Props that aren't named here go to the web view. */
interface Props extends Omit<CustomWebviewProps, Watched> {
  /** Without one there is only the bar. */
  url?: string;
  title?: string;
  ends?: readonly WebPageEnd[];
  /** What the back button does in place of going back. */
  onBack?(): void;
  /** In place of the back button; `null` for nothing. */
  left?: ReactNode;
  right?: ReactNode;
  /** Drawn over the page: sheets. */
  children?: ReactNode;
}

/** A web page under a plain bar, as wide as the window. */
export function WebPageScreen({
  url,
  title,
  ends = [],
  onBack,
  left = <BackButton onBackAction={onBack} />,
  right,
  children,
  ...webView
}: Props) {
  const endProps = useWebPageEnds(ends);
  return (
    <ScreenFrame over={children}>
      <Header hasBorder title={title} left={left} right={right} />
      {!!url && <CustomWebview {...webView} {...endProps} initialUrl={url} />}
    </ScreenFrame>
  );
}
