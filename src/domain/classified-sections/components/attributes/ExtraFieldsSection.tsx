/*
 * Shows the extra fields of the older record as tiles or as a table of two columns. Fields without
 * id and label are dropped first; a second list, without the zeros, then decides whether the
 * section appears at all. Property and holiday categories draw their tiles from that second list
 * and word the values here, while the others get a table of the first list with the service's own
 * texts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { isCategoryIn, RealestateAndVacationArray } from '@/domain/classified/model/categories/categoryGroups';
import type { ExtraField } from '@/domain/classified/model/records/Classified';
import {
  IconAge,
  IconBed,
  IconCalendar,
  IconChildren,
  IconClothSize,
  IconKilometers,
  IconMembersOutline,
  IconSeat,
  IconSquareMeters,
  IconTicket,
} from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { Section } from '@/ui/screen/Section';
import { useClassifiedContext } from '../ClassifiedContext';
import { classifiedDetailT as t } from '../texts';
import { AttributesCategories } from './attributesByCategory';
import { SquareItem, SquareItems } from './SquareItem';

const ICON_SIZE = METRICS.GRID_32;
/**
 * Elements are immutable, so one can stand under several ids.
 */
const membersIcon = <IconMembersOutline size={ICON_SIZE} color={COLORS.PAPER_1} />;
const clothesIcon = <IconClothSize size={ICON_SIZE} />;

/**
 * A Map finds nothing for an id such as "constructor", where a plain object would return an
 * inherited member. An unknown or undefined id gives a tile without an icon.
 */
const ICONS = new Map<string | undefined, ReactNode>(
  Object.entries({
    nb_rooms: <IconBed size={ICON_SIZE} />,
    nb_beds: membersIcon,
    nb_square_meters: <IconSquareMeters size={ICON_SIZE} />,
    nb_guests: membersIcon,
    nb_kilometers: <IconKilometers size={ICON_SIZE} />,
    starting_service_date: <IconCalendar size={ICON_SIZE} />,
    nb_seats: <IconSeat size={ICON_SIZE} />,
    nb_tickets: <IconTicket size={ICON_SIZE} />,
    age: <IconAge size={ICON_SIZE} />,
    nb_children: <IconChildren size={ICON_SIZE} />,
    clothing_size: clothesIcon,
    shoe_size: clothesIcon,
    clothing_size_or_shoe_size: clothesIcon,
  }),
);

/**
 * Only null and undefined give no text, and SquareItem then draws nothing. A value of 45 becomes
 * "45m²" for nb_square_meters and "45" for another id.
 */
const computeTextValue = ({ id, value }: ExtraField) =>
  value == null ? undefined : `${value}${id === 'nb_square_meters' ? 'm²' : ''}`;

/** The characteristics of the categories without an attributes section, as the service words them. */
export function ExtraFieldsSection() {
  const { category, extraFields: sentFields = [] } = useClassifiedContext().classified ?? {};
  // A null in the service's list is held as an empty field.
  const extraFields = sentFields.filter(({ id, label }) => id || label);
  // Drops the number 0 and nothing else: a surface of 45 beside 0 rooms leaves one tile, while a
  // list of zeros leaves no section.
  const filledFields = extraFields.filter(({ value }) => value !== 0);
  // The categories of AttributesCategories show their characteristics from the current record, so
  // their extra fields would repeat them. REALESTATE_BUY_NEW is named separately because it has no
  // entry there.
  if (!filledFields.length || isCategoryIn([...AttributesCategories, CategoryEnum.REALESTATE_BUY_NEW], category))
    return null;

  // The count includes the zeros, so the title can be plural above a single tile.
  return (
    <Section title={t('attributesSection.title', { count: extraFields.length })}>
      {isCategoryIn(RealestateAndVacationArray, category) ? (
        <SquareItems>
          {filledFields.map((field, index) => (
            <SquareItem
              key={index}
              icon={ICONS.get(field.id)}
              label={field.label}
              value={computeTextValue(field)}
              style={styles.tile}
            />
          ))}
        </SquareItems>
      ) : (
        <Table data={extraFields} />
      )}
    </Section>
  );
}

/**
 * A zero keeps its row here, since valueText can word it, as in "Aucune". Fields may lack an id,
 * hence the index as key, and each row is one accessible element so that a label is read together
 * with its value.
 */
function Table({ data }: { data: readonly ExtraField[] }) {
  return (
    <View style={styles.table}>
      {data.map(({ label, valueText }, index) => (
        <View key={index} accessible style={styles.row}>
          <Text numberOfLines={2} style={[styles.cell, styles.label]}>
            {label}
          </Text>
          <Text numberOfLines={2} fontWeight={700} style={[styles.cell, styles.value]}>
            {valueText}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * SquareItem applies the style it is given last, so this maximum width replaces its own.
 */
const styles = StyleSheet.create({
  tile: { maxWidth: scale(151) },
  table: { gap: METRICS.SPACING_16 },
  row: { flexDirection: 'row' },
  cell: { lineHeight: 24, color: COLORS.BLACK },
  label: { width: scale(200) },
  value: { flex: 1, textAlign: 'right' },
});
