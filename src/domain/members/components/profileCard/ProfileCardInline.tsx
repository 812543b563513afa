import { CardSurface, useHeading } from './compactCard';
import type { ProfileCardProps } from './ProfileCardProps';
import { ProfileHeading } from './ProfileHeading';

/** A member in one row, without their figures. In a row of the caller's it leaves room for what follows it. */
export function ProfileCardInline(props: ProfileCardProps) {
  return (
    <CardSurface onPress={props.onPress}>
      <ProfileHeading {...useHeading(props, 48)} />
    </CardSurface>
  );
}
