import { createElement, use } from 'react';
import type { CircleProps, MarkerProps, OutlineProps } from './MapProps';
import type * as phone from './mapShapes';
import { MapKitContext } from './MapSurface.web';

export const Marker: typeof phone.Marker = (props: MarkerProps) =>
  createElement(use(MapKitContext)!.shapes.Marker, props);

export const Circle: typeof phone.Circle = (props: CircleProps) =>
  createElement(use(MapKitContext)!.shapes.Circle, props);

export const Outline: typeof phone.Outline = (props: OutlineProps) =>
  createElement(use(MapKitContext)!.shapes.Outline, props);
