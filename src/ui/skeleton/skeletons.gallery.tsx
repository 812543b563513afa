/*
 * Shows two ways to build a skeleton on one gallery page: out of `Bone` children, laid out as
 * plain views, and out of tables of shapes, drawn as SVG.
 */
import { COLORS } from '@/theme/tokens';
import { GalleryPage } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { Bone, Skeleton } from './Skeleton';
import { SkeletonDrawing, type SkeletonShape } from './SkeletonDrawing';

/**
 * Drawn without a box, so these are points: the last bar ends at 208 + 14 = 222, the height given
 * to the drawing.
 */
const AD: SkeletonShape[] = [
  { cx: 12, cy: 12, r: 12 },
  { x: 32, y: 5, width: '60%', height: 14 },
  { y: 32, height: 140, radius: 12 },
  { y: 184, width: '80%', height: 14 },
  { y: 208, width: '40%', height: 14 },
];
/**
 * Coordinates in a box of 400 by 150, scaled together: the lowest bars end at 120 + 30 = 150.
 */
const MEMBER: SkeletonShape[] = [
  { cx: 60, cy: 45, r: 40 },
  { x: 125, y: 35, width: 160, height: 20 },
  { y: 105, height: 1 },
  { x: 90, y: 120, width: 40, height: 30 },
  { x: 260, y: 120, width: 40, height: 30 },
];

export default function SkeletonsGallery() {
  return (
    <GalleryPage title="Skeletons">
      <Specimen name="Bones">
        <Skeleton gap={12}>
          <Bone width="40%" height={22} />
          <Bone />
          <Bone />
          <Bone width="20%" />
        </Skeleton>
      </Specimen>
      <Specimen name="Shapes in points">
        <SkeletonDrawing shapes={AD} height={222} />
      </Specimen>
      <Specimen name="Shapes in a box of their own">
        <SkeletonDrawing shapes={MEMBER} box={[400, 150]} height={150} color={COLORS.GREY_2} />
      </Specimen>
    </GalleryPage>
  );
}
