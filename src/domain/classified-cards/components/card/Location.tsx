/*
 * Shows where an ad is, as small notes set side by side so that a flag can stand between two
 * brackets. The member's country, read from the store, decides whether the flag or the postcode
 * follows the town.
 */
import { StyleSheet, View } from 'react-native';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { getCountryByISO } from '@/forms/country/countries';
import { METRICS } from '@/theme/tokens';
import { AppImage } from '@/ui/image/AppImage';
import { CardNote } from './CardNote';

/** An ad's town with its postcode or, outside the member's own country, with a flag. */
export function Location({ classified: { city, zip, country } }: { classified: Classified }) {
  // With no current user the left side is undefined, so an ad that names a country counts as
  // abroad.
  const isAbroad = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.country !== country);
  // A code that the country list doesn't know, such as ZZ, gives undefined, and the line falls
  // back to the postcode.
  const abroad = isAbroad ? getCountryByISO(country) : undefined;
  if (!city) return null;

  return (
    <View style={styles.line}>
      <CardNote fontWeight={500} style={styles.city}>
        {city}
      </CardNote>
      {abroad ? (
        <>
          <CardNote fontWeight={500} style={styles.whole}>
            {'\u00a0('}
          </CardNote>
          <AppImage source={abroad.img} aria-label={abroad.name} style={styles.flag} />
          <CardNote fontWeight={500} style={styles.whole}>
            )
          </CardNote>
        </>
      ) : (
        !!zip && <CardNote fontWeight={500} style={styles.whole}>{`\u00a0(${zip})`}</CardNote>
      )}
    </View>
  );
}

/**
 * Only a long town name gives way; brackets, postcode and flag keep their width.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', flexShrink: 1 },
  city: { flexShrink: 1 },
  whole: { flexShrink: 0 },
  flag: { width: METRICS.GRID_12, aspectRatio: 1.33, marginHorizontal: 1 },
});
