/*
 * Draws the description of the current ad, trimmed and with its links. For a new-build sale it
 * puts the builder's logo and name above, and for homes and holidays it folds the text behind a
 * control that reports its use.
 */
import { StyleSheet, View } from 'react-native';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { isCategoryIn, RealestateAndVacationArray } from '@/domain/classified/model/categories/categoryGroups';
import { LinkedText } from '@/links/text/LinkedText';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { NetworkImage } from '@/ui/image/NetworkImage';
import { Section } from '@/ui/screen/Section';
import { ShowMoreText } from '@/ui/text/ShowMoreText';
import { useClassifiedContext } from './ClassifiedContext';
import { classifiedDetailT as t } from './texts';

const FOLDED_CATEGORIES = [...RealestateAndVacationArray, CategoryEnum.VACATIONS];

export function ClassifiedDescriptionSection() {
  // Without a record the empty object leaves each field undefined, so the section ends at the next
  // check.
  const { description, category, type, realEstateCompany: builder } = useClassifiedContext().newClassified ?? {};
  // The check comes before the trim: a description of two blanks passes and gives a title over an
  // empty text.
  if (!description) return null;

  const text = <LinkedText style={styles.text}>{description.trim()}</LinkedText>;
  const trackUnfolding = () => trackQvlEvent('ad - read more', { ad_category: category, ad_type: type });

  // The `!!` turn an empty logo address or name into false, since React Native does not take a
  // bare string as a child of a view.
  return (
    <Section title={t('descriptionSection.title')}>
      {category === CategoryEnum.REALESTATE_BUY_NEW && !!builder?.logoUrl && !!builder.name && (
        <View style={styles.builder}>
          <NetworkImage source={{ uri: builder.logoUrl }} contentFit="contain" style={styles.logo} />
          <Text style={[styles.text, styles.builderText]}>
            <Text fontWeight={600}>{builder.name}</Text>
            {t('descriptionSection.realEstateOwner')}
          </Text>
        </View>
      )}
      {isCategoryIn(FOLDED_CATEGORIES, category) ? (
        <ShowMoreText numberOfLines={8} onPress={trackUnfolding} style={styles.text}>
          {text}
        </ShowMoreText>
      ) : (
        text
      )}
    </Section>
  );
}

/**
 * With `flex: 1` the builder's text takes the width left beside the logo and wraps there.
 */
const styles = StyleSheet.create({
  text: { lineHeight: 24, color: COLORS.BLACK },
  builder: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8, marginBottom: METRICS.SPACING_16 },
  builderText: { flex: 1 },
  logo: { width: METRICS.SCALED.GRID_32, height: METRICS.SCALED.GRID_32 },
});
