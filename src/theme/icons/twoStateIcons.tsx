/*
 * Draws icons whose look depends on a boolean prop, which picks the shapes or the colour before
 * `Drawing` gets the row.
 */
import { memo } from 'react';
import { COLORS } from '../tokens';
import { Drawing } from './Drawing';
import { DRAWINGS } from './drawings';
import type { IconProps } from './icon';

/** Without its backdrop it is drawn small, so its lines are twice as wide. */
export const IconClassified = memo(function IconClassified({
  hasBackground = true,
  ...props
}: IconProps & { hasBackground?: boolean }) {
  // The backdrop is told apart by having no stroke, so a stroked backdrop would survive the
  // filter.
  const row = DRAWINGS.Classified();
  const shapes = hasBackground ? row.shapes : row.shapes.filter((shape) => shape.stroke);
  return <Drawing row={{ ...row, shapes }} {...props} strokeWidth={hasBackground ? 2 : 4} />;
});

export const IconMessage = memo(function IconMessage({
  isFocused = false,
  color,
  ...props
}: IconProps & { isFocused?: boolean }) {
  // Focus wins over the caller's `color`.
  return <Drawing row={DRAWINGS.Message()} color={isFocused ? COLORS.BRAND : color} {...props} />;
});

/**
 * Here an explicit `color` wins over `filled`, which only picks the default.
 */
export const IconMibbleRatingStar = memo(function IconMibbleRatingStar({
  filled = false,
  color = filled ? COLORS.BRAND : COLORS.GREY_1,
  ...props
}: IconProps & { filled?: boolean }) {
  return <Drawing row={DRAWINGS.MibbleRatingStar()} color={color} {...props} />;
});
