/*
 * Lays out the practical facts of a rental as titled grids of icon, name and value.
 * `SERVICE_GROUPS` sets which services appear and in what order, and `serviceConfigs` turns the
 * rental's details into the icon and value of each. `Service` draws one such cell and puts
 * fallback words where there is no value, so a missing fact still keeps its place. Until the
 * rental has loaded, a skeleton built from the same groups stands in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RlxClassified } from '@/domain/bookings/model/rental/RlxClassified';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import {
  getResidenceTypeTranslation,
  normalizeResidenceType,
} from '@/domain/classified/model/attributes/ResidenceType';
import {
  IconBedding,
  IconClockMorning,
  IconDog,
  IconParking,
  IconResidenceType,
  IconSprayBottle,
  IconTowel,
  IconWheelChair,
} from '@/theme/icons/icons';
import { MAX_TITLE_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { SectionTitle, Separator } from '../../sectionLayout';
import { servicesT } from '../texts';
import { useRental } from '../useRental';

/**
 * Every field is optional, since a rental that is absent is passed on as `{}`.
 */
type Details = Partial<RlxClassified['details']>;
/** Without a value, the host has said nothing of it. */
type ServiceCell = [icon: ReactNode, value: string | false | undefined];

const ICON_PROPS = { size: METRICS.GRID_24, color: COLORS.BLACK };

/** "HH:mm:ss"; anything else is no time. */
function parseTime(time = '') {
  // `exec` gives null when nothing matches, and `?? []` then leaves both parts undefined.
  // "09:30:00" yields "09" and "30", while "9:30:00" and "24:00:00" yield nothing.
  const [, hour, minutes] = /^([01]\d|2[0-3]):([0-5]\d):[0-5]\d$/.exec(time) ?? [];
  // The test is on the string, before conversion: "00" is truthy, so midnight gives hour 0, where
  // a test on the number would lose it.
  return hour ? { hour: +hour, minutes: +minutes } : undefined;
}

/**
 * Draws a clock whose hands show the time itself, or the default hands when there is none to read.
 */
function timeCell(time: string | undefined, defaultHands: { hour: number; minutes: number }): ServiceCell {
  const hands = parseTime(time);
  // The text depends on the parsed hands and not on the raw string: "16:30:00" shows as "16:30",
  // while an unreadable time leaves the value undefined and the clock on its default hands.
  return [<IconClockMorning key="clock" {...ICON_PROPS} {...(hands ?? defaultHands)} />, hands && time?.slice(0, 5)];
}

/**
 * Both false and undefined leave the cell without a "yes", so `Service` shows the same fallback
 * words for either.
 */
const yesCell = (Icon: typeof IconDog, isOffered?: boolean): ServiceCell => [
  <Icon key="flag" {...ICON_PROPS} />,
  isOffered && servicesT('values.yes'),
];

/**
 * `satisfies` checks each entry and types its `details` argument, yet keeps the exact keys, which
 * `Service` uses as its prop type. A new service needs an entry here, a place in `SERVICE_GROUPS`
 * and a name in `servicesT`.
 */
const serviceConfigs = {
  arrivalTime: ({ arrivalTime }) => timeCell(arrivalTime, { hour: 0, minutes: 15 }),
  departureTime: ({ departureTime }) => timeCell(departureTime, { hour: 15, minutes: 22 }),
  petsAllowed: ({ animals }) => yesCell(IconDog, animals),
  residenceType: ({ propertyType }) => {
    // The translation is only asked for once a type has been recognised; otherwise the cell keeps
    // its icon and has no value.
    const type = normalizeResidenceType(propertyType);
    return [<IconResidenceType key="type" {...ICON_PROPS} />, type && getResidenceTypeTranslation(type)];
  },
  cleaning: ({ cleaning }) => yesCell(IconSprayBottle, cleaning),
  bedding: ({ bedding }) => yesCell(IconBedding, bedding),
  towels: ({ towels }) => yesCell(IconTowel, towels),
  pmrAccess: ({ pmrAccess }) => yesCell(IconWheelChair, pmrAccess),
  freeParking: ({ parking }) => yesCell(IconParking, parking),
} satisfies Record<string, (details: Details) => ServiceCell>;

/** Two to a line, so that both columns stay level when a name takes two. */
const SERVICE_GROUPS = [
  ['informations.title', ['arrivalTime', 'departureTime', 'petsAllowed', 'residenceType']],
  ['services.title', ['cleaning', 'bedding', 'towels']],
  ['accessibilities.title', ['pmrAccess', 'freeParking']],
] as const;

/** The practical facts of a stay. */
export function Services() {
  // Loading is tested before the record, because a poorer record may already be there and would
  // show its gaps as facts not given. If loading ends without a rental, every cell falls back to
  // the "unavailable" words.
  const { rental, isLoading } = useRental();
  if (isLoading) return <ServicesSkeleton />;

  return (
    <>
      <Column gap={METRICS.SPACING_32}>
        {SERVICE_GROUPS.map(([title, services]) => (
          <Column key={title} gap={METRICS.SPACING_16}>
            <SectionTitle>{t(title)}</SectionTitle>
            <View style={styles.grid}>
              {services.map((service) => (
                <Service key={service} service={service} details={rental?.details ?? {}} />
              ))}
            </View>
          </Column>
        ))}
      </Column>
      <Separator />
    </>
  );
}

/**
 * The row is a single accessible element, so that a screen reader takes the name and its value
 * together.
 */
function Service({ service, details }: { service: keyof typeof serviceConfigs; details: Details }) {
  const [icon, value] = serviceConfigs[service](details);
  // The fallback below uses `||` and not `??`, because a value may be false or an empty string as
  // well as undefined.
  return (
    <Row accessible testID={`service-${service}`} gap={METRICS.SPACING_8} style={styles.cell}>
      {icon}
      <View style={styles.words}>
        <Text size="small" fontWeight={700} maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE} style={styles.text}>
          {servicesT(`names.${service}`)}
        </Text>
        <Text size="small" maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE} style={styles.text}>
          {value || servicesT('values.unavailable')}
        </Text>
      </View>
    </Row>
  );
}

/**
 * Each group gets four placeholder cells, that is two lines, whatever its real number of services.
 * Groups of four and three also fill two lines, and the group of two fills one.
 */
const ServicesSkeleton = () => (
  <Skeleton gap={METRICS.SPACING_32} style={styles.skeleton}>
    {SERVICE_GROUPS.map(([title]) => (
      <Column key={title} gap={METRICS.SPACING_16}>
        <Bone width="40%" height={22} />
        <View style={styles.grid}>
          {Array.from({ length: 4 }, (_, cell) => (
            <View key={cell} style={styles.cell}>
              <Bone width="85%" height={METRICS.GRID_32} />
            </View>
          ))}
        </View>
      </Column>
    ))}
  </Skeleton>
);

/**
 * Cells are exactly half the width, so the space between columns is padding inside the cell: a
 * column gap on top of 50% + 50% would overflow and wrap each cell onto its own line.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: METRICS.SPACING_16 },
  cell: { width: '50%', paddingRight: METRICS.SPACING_8 },
  words: { flex: 1 },
  text: { lineHeight: 20, color: COLORS.BLACK },
  skeleton: { marginBottom: METRICS.SPACING_32 },
});
