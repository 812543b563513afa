import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useLanguage } from '@/i18n/useLanguage';
import { IconRatingStar } from '@/theme/icons/IconRatingStar';
import { COLORS, METRICS } from '@/theme/tokens';
import { ShadowView } from '@/ui/layout/ShadowView';
import { ProfileFigures, type Figures } from './ProfileFigures';
import { ProfileHeading, type ProfileHeadingProps } from './ProfileHeading';

export function SmallCardFrame({ elevationLevel, children }: { elevationLevel: 1 | 2; children: ReactNode }) {
  return (
    <ShadowView elevationLevel={elevationLevel} style={styles.frame}>
      {children}
    </ShadowView>
  );
}

/** A member in a frame, as they are presented before a contact. It draws what it is given, and takes no tap. */
export function GenericProfileCardSmall({
  sponsorsCount,
  yearOfRegistration,
  reviews,
  ...heading
}: ProfileHeadingProps & Figures) {
  const language = useLanguage();
  return (
    <SmallCardFrame elevationLevel={1}>
      <ProfileHeading {...heading} style={styles.heading} />
      <ProfileFigures
        sponsorsCount={sponsorsCount}
        yearOfRegistration={yearOfRegistration}
        reviews={reviews}
        valueSize={18}
        numberOfLines={1}
        drawRating={(mean) => ({
          star: <IconRatingStar size={16} color={COLORS.BRAND} />,
          value: mean.toLocaleString(language),
        })}
        style={styles.figures}
      />
    </SmallCardFrame>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', borderWidth: 1, borderColor: COLORS.GREY_1, borderRadius: 8, backgroundColor: COLORS.WHITE },
  heading: { padding: METRICS.SPACING_16 },
  figures: { paddingVertical: METRICS.SPACING_8, borderTopWidth: 1, borderTopColor: COLORS.GREY_1 },
});
