import { COLORS } from '@/theme/tokens';
import { SkeletonDrawing, type SkeletonShape } from '@/ui/skeleton/SkeletonDrawing';
import { CardSurface, useHeading } from './compactCard';
import { GenericProfileCardSmall, SmallCardFrame } from './GenericProfileCardSmall';
import type { ProfileCardProps } from './ProfileCardProps';

export function ProfileCardSmall(props: ProfileCardProps) {
  const { sponsorsCount, yearOfRegistration, reviews, onPress } = props;
  return (
    <CardSurface onPress={onPress}>
      <GenericProfileCardSmall
        {...useHeading(props, 64)}
        sponsorsCount={sponsorsCount}
        yearOfRegistration={yearOfRegistration}
        reviews={reviews}
      />
    </CardSurface>
  );
}

const SHAPES: SkeletonShape[] = [
  { cx: 60, cy: 45, r: 40 },
  { x: 125, y: 35, width: 160, height: 20 },
  { y: 105, height: 1, radius: 0 },
  { x: 90, y: 120, width: 40, height: 30 },
  { x: 260, y: 120, width: 40, height: 30 },
];

export function ProfileCardSmallLoading() {
  return (
    <SmallCardFrame elevationLevel={2}>
      <SkeletonDrawing shapes={SHAPES} box={[400, 150]} height={150} color={COLORS.GREY_2} />
    </SmallCardFrame>
  );
}
