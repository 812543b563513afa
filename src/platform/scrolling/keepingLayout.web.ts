import type { ViewProps } from 'react-native';
import type * as phone from './keepingLayout';

// The navigator takes a covered screen out of the layout. A recycling list in it would measure rows of no height,
// mount them all and lose its place: such a screen keeps its layout, and is only left undrawn and out of reach.
const rule = document.createElement('style');
rule.textContent = `[style*="display: none"]:has([data-keeps-layout]) {
  display: flex !important;
  position: absolute !important;
  visibility: hidden !important;
  content-visibility: hidden;
}`;
document.head.append(rule);

export const keepingLayout: typeof phone.keepingLayout = { dataSet: { keepsLayout: '' } } as ViewProps;
