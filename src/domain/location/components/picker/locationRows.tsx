import { ActivityIndicator, StyleSheet } from 'react-native';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { IconClockOutline, IconCross, IconLocationPinOutline, IconSearchSecondary } from '@/theme/icons/icons';
import { Text, upToLines } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { ListItemSearch } from '@/ui/row/ListItemSearch';
import { highlight } from '@/ui/text/highlight';
import { RichText } from '@/ui/text/RichText';
import type { TagProps } from '@/ui/text/tags';
import type { LocationSelection } from '../../model/LocationValue';
import { nameWithPostcode } from '../../model/pickedPlace';
import { isQvlPrediction, type Prediction } from '../../model/Prediction';
import { t as searchT } from '../search/texts';
import { recentLocationT, t } from './texts';

export function EverywhereListItem({ onPress }: { onPress(): void }) {
  const icon = <IconLocationPinOutline size={16} color={COLORS.BLACK} />;
  return <ListItemSearch icon={icon} title={t('everywhere')} onPress={onPress} />;
}

interface RecentProps {
  item: LocationSelection;
  onPress(item: LocationSelection): void;
  onDelete(): void;
}

export function RecentLocationListItem({ item, onPress, onDelete }: RecentProps) {
  const { locationValue, radius } = item;
  const name = nameWithPostcode(locationValue);
  const title = radius ? `${name} - ${recentLocationT('km', { value: radius })}` : name;
  return (
    <ListItemSearch
      icon={<IconClockOutline size={16} color={COLORS.BLACK} />}
      title={title}
      subtitle={locationValue.infos}
      onPress={() => onPress(item)}
      iconAction={<IconCross size={16} color={COLORS.GREY_3} />}
      actionName={searchT('remove', { name: title })}
      onAction={onDelete}
    />
  );
}

const Regular = (props: TagProps) => <Text {...props} fontWeight={400} />;
const MARKUP = { parser: { regular: Regular } };

interface SuggestedProps {
  item: Prediction;
  onPress(item: Prediction): void;
  /** What was typed is drawn lighter than what the suggestion adds to it. */
  matchingText?: string;
  /** Its details are on their way. */
  isLoading?: boolean;
}

export function SuggestedLocationListItem({ item, onPress, matchingText = '', isLoading }: SuggestedProps) {
  const name = highlight(item.name, matchingText, 'regular');
  const postcode = isQvlPrediction(item) && item.rawInfos.address?.postCode;
  return (
    <ListItemSearch
      icon={
        isLoading ? <ActivityIndicator color={COLORS.BLACK} /> : <IconSearchSecondary size={32} color={COLORS.BLACK} />
      }
      title={
        <RichText size={16} fontWeight={600} numberOfLines={upToLines(1)} options={MARKUP} style={styles.name}>
          {postcode ? `${name}<regular> (${escapeMarkup(postcode)})</regular>` : name}
        </RichText>
      }
      subtitle={item.infos}
      onPress={() => onPress(item)}
    />
  );
}

const styles = StyleSheet.create({ name: { lineHeight: 24, color: COLORS.BLACK } });
