/*
 * Lays out the head of an ad from top to bottom and decides which parts it gets. Title and type
 * come from useTitledAd, which can serve the card's values until the current record is there; the
 * tags and the price are left to components of their own. Whose ad it is decides the last line,
 * and whether it is starred sets the favourite button's text, icon and label. The toggling itself
 * is the caller's job.
 */
import { StyleSheet } from 'react-native';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import { FavoriteButton } from '@/domain/classified-cards/components/favorite/FavoriteButton';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useClassifiedContext } from '../ClassifiedContext';
import { useClassifiedDetailContext } from '../ClassifiedDetailContext';
import { RuledSection } from '../RuledSection';
import { classifiedDetailT as t } from '../texts';
import { DisplayDate } from './DisplayDate';
import { TitlePrice } from './TitlePrice';
import { TitleTags } from './TitleTags';
import { useTitledAd } from './useTitledAd';

/** Tags, title and price; then the ad's age for its owner, and the favourite button for anyone else. */
export function ClassifiedTitleSection({ onAddClassifiedToFavorite }: { onAddClassifiedToFavorite?(): void }) {
  const { newClassified, isMyClassified } = useClassifiedContext();
  // The age below is read from newClassified instead, so an owner sees no date while only the card
  // is known.
  const ad = useTitledAd();
  const { isStarred = false } = useClassifiedDetailContext();
  // A question drops the whole section, favourite button included. The return stands after the
  // hooks because React needs them called in the same order on each render.
  if (ad.type === ClassifiedsTypes.QUESTIONS_TYPE) return null;

  // The icon is itself a favourite button, made inaccessible so that assistive technology meets
  // one control and not two. The press handler is wrapped to keep the press event from the
  // callback, and does nothing if no callback was given.
  return (
    <RuledSection style={styles.section}>
      <TitleTags />
      {!!ad.title && (
        <Text role="heading" size={24} fontWeight={600} fontFamily={FONTS.QUINCY_CF} style={styles.title}>
          {ad.title}
        </Text>
      )}
      <TitlePrice />
      {isMyClassified ? (
        !!newClassified?.displayDate && <DisplayDate date={newClassified.displayDate} />
      ) : (
        <FullWidthButton
          type="secondary"
          size="medium"
          hasHaptic
          icon={<FavoriteButton size={20} secondaryColor={COLORS.BLACK} isSelected={isStarred} isAccessible={false} />}
          text={t(isStarred ? 'titleSection.added' : 'titleSection.addToFavorite')}
          // The statistics know these labels by the state that the button is in, not by what the press does.
          label={isStarred ? TOUCH.ADD_TO_FAVORITE : TOUCH.REMOVE_FROM_FAVORITE}
          onPress={() => onAddClassifiedToFavorite?.()}
        />
      )}
    </RuledSection>
  );
}

const styles = StyleSheet.create({
  section: { gap: METRICS.SCALED.SPACING_16 },
  title: { lineHeight: 30, color: COLORS.BLACK },
});
