import type { ViewProps } from 'react-native';
import type * as phone from './keepLayoutProps';

// The navigator takes a covered screen out of the layout. A recycling list in it would measure rows of no height,
// mount them all and lose its place: such a screen keeps its layout, and is only left undrawn and out of reach.
const styleSheet = document.createElement('style');
styleSheet.textContent = `[style*="display: none"]:has([data-keeps-layout]) {
  display: flex !important;
  position: absolute !important;
  visibility: hidden !important;
  content-visibility: hidden;
}`;
document.head.append(styleSheet);

export const keepLayoutProps: typeof phone.keepLayoutProps = { dataSet: { keepsLayout: '' } } as ViewProps;
