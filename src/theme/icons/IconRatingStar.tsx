import { memo, useId } from 'react';
import { ClipPath, Defs, Path, Rect } from 'react-native-svg';
import { COLORS } from '../tokens';
import { Drawing } from './Drawing';
import { DRAWINGS } from './drawings';
import type { IconProps } from './icon';

interface Props extends IconProps {
  /** How much of the star's width takes `color`, from the left. */
  percentageFilled?: number;
}

const WIDTH = 41;
const HEIGHT = 39;

export const IconRatingStar = memo(function IconRatingStar({
  percentageFilled = 100,
  color = COLORS.GREY_1,
  ...props
}: Props) {
  // In a browser all the stars of the page share one set of ids.
  const clipId = `star${useId().replace(/\W/g, '')}`;
  const row = DRAWINGS.RatingStar();
  if (percentageFilled >= 100) return <Drawing row={row} color={color} {...props} />;

  return (
    <Drawing row={row} {...props}>
      {percentageFilled > 0 && (
        <>
          <Defs>
            <ClipPath id={clipId}>
              <Rect width={(WIDTH * percentageFilled) / 100} height={HEIGHT} />
            </ClipPath>
          </Defs>
          <Path d={row.shapes[0]?.d} fill={color} clipPath={`url(#${clipId})`} />
        </>
      )}
    </Drawing>
  );
});
