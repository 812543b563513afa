import { memo } from 'react';
import { scale } from '../tokens';
import { Drawing } from './Drawing';
import { DRAWINGS } from './drawings';
import type { IconProps } from './icon';

/** The dashes between two steps: `size` is only their width. */
export const IconLinkBorder = memo(function IconLinkBorder(props: IconProps) {
  return <Drawing row={DRAWINGS.LinkBorder()} height={2} {...props} />;
});

/** A square only when given a `size`; otherwise no higher than its line. */
export const IconLogoTextOneLine = memo(function IconLogoTextOneLine(props: IconProps) {
  return <Drawing row={DRAWINGS.LogoTextOneLine()} height={props.size ?? 40} {...props} />;
});

export const IconNoClassified = memo(function IconNoClassified({
  width = scale(231),
  height = scale(199),
  ...props
}: IconProps) {
  return <Drawing row={DRAWINGS.NoClassified()} width={width} height={height} {...props} />;
});

/** No wider than its two bars. */
export const IconPause = memo(function IconPause(props: IconProps) {
  const row = DRAWINGS.Pause();
  return <Drawing row={row} width={0.625 * (props.size ?? row.size)} {...props} />;
});
