import { type ComponentType, memo } from 'react';
import type { PictureProps } from './picture';
import { ValuePx } from './theme';

export interface DynamicSvgProps {
  SVG: ComponentType<PictureProps>;
  width: number;
  height: number;
}

/** A drawing at a size of the design's. */
export const DynamicSvg = memo(function DynamicSvg({ SVG, width, height }: DynamicSvgProps) {
  return <SVG width={ValuePx(width)} height={ValuePx(height)} />;
});
