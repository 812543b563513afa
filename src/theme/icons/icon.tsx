import { memo } from 'react';
import { Drawing, type DrawingProps } from './Drawing';
import { DRAWINGS } from './drawings';

export type IconProps = DrawingProps;

/** Makes the component of a row of the table, which is not read before the icon is drawn. */
export const icon = (name: keyof typeof DRAWINGS) =>
  memo(function Icon(props: IconProps) {
    return <Drawing row={DRAWINGS[name]()} {...props} />;
  });
