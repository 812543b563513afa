/*
 * Lays out the fields that an ad's category calls for, the main ones as tiles and the others as
 * rows below. The names come from attributesByCategory, the values from the ad, and the formatters
 * turn each value into words. The section decides whether there is anything to show and adds the
 * title; the list draws without that check, so a caller that uses it alone has to decide for
 * itself.
 */
import { RentalContractType } from '@/domain/classified/model/attributes/ClassifiedAttributes';
import { ClassifiedIcons } from '@/domain/classified/model/fields/ClassifiedIcons';
import { getClassifiedTranslation } from '@/domain/classified/model/fields/texts';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { openOrTell } from '@/links/outside/openOrTell';
import { IconInformationSecondary } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { Section } from '@/ui/screen/Section';
import { useClassifiedContext } from '../ClassifiedContext';
import { useClassifiedDetailContext } from '../ClassifiedDetailContext';
import { classifiedDetailT as t } from '../texts';
import {
  getMainAttributes,
  getSecondaryAttributes,
  type MainAttribute,
  type SecondaryAttribute,
} from './attributesByCategory';
import { formatMainClassifiedAttributes, formatSecondaryClassifiedAttributes, isFullFilled } from './formatAttributes';
import { RowAttribute } from './RowAttribute';
import { RowAttributeEquipments } from './RowAttributeEquipments';
import { SquareItem, SquareItems } from './SquareItem';

const { GRID_16, GRID_32, SPACING_24 } = METRICS.SCALED;

/**
 * An empty list is truthy in JavaScript, hence its own test. False and 0 count as no value here.
 */
const hasValue = (value: unknown) => (Array.isArray(value) ? value.length > 0 : !!value);

/** The characteristics of a property, a stay or a job. */
export function ClassifiedAttributesSection() {
  const { newClassified: ad } = useClassifiedContext();
  // The title counts these names and not the filled ones: a sale has 2 tiles and 5 rows, so the
  // count is 7 whatever the ad contains.
  const names = [...getMainAttributes(ad?.category), ...getSecondaryAttributes(ad?.category)];
  // One filled field is enough. A rental with only refusals and 0 rooms shows nothing, but with a
  // surface of 76 beside them the same refusals appear as rows.
  if (!ad || !names.some((name) => hasValue(ad[name]))) return null;

  return (
    <Section title={t('attributesSection.title', { count: names.length })}>
      <ClassifiedAttributesList ad={ad} />
    </Section>
  );
}

/** The tiles and rows of the ad's category, for a screen that has its own frame and title. */
export function ClassifiedAttributesList({ ad }: { ad: NewClassified }) {
  // A figure of 0 gets no tile. The rows are not filtered here, since each decides whether it says
  // that there is no information.
  const tiles = getMainAttributes(ad.category).filter((name) => ad[name]);
  return (
    <Column gap={SPACING_24}>
      {tiles.length > 0 && (
        <SquareItems>
          {tiles.map((name) => (
            <MainTile key={name} name={name} ad={ad} />
          ))}
        </SquareItems>
      )}
      {getSecondaryAttributes(ad.category).map((name) => (
        <SecondaryRow key={name} name={name} ad={ad} />
      ))}
    </Column>
  );
}

function MainTile({ name, ad }: { name: MainAttribute; ad: NewClassified }) {
  const Icon = ClassifiedIcons[name];
  return (
    <SquareItem
      icon={<Icon size={GRID_32} color={COLORS.PAPER_1} />}
      label={getClassifiedTranslation(name)}
      value={formatMainClassifiedAttributes(name, ad[name])}
    />
  );
}

/** The lease comes first: where it is asked for, it is the only answer that an owner can change. */
function isFurnished({ rentalContractType: lease, isFurnished: answer }: NewClassified) {
  if (lease === RentalContractType.FURNISHED_LEASE) return true;
  // An unfurnished lease gives false even when the ad's own answer is true. With another lease, or
  // none, the answer stands, and may be undefined.
  return lease === RentalContractType.UNFURNISHED_LEASE ? false : answer;
}

function SecondaryRow({ name, ad }: { name: SecondaryAttribute; ad: NewClassified }) {
  const { modalManager } = useClassifiedDetailContext();
  const Icon = ClassifiedIcons[name];
  const row = { icon: <Icon size={GRID_16} color={COLORS.BLACK} />, label: getClassifiedTranslation(name) };
  // The amenities leave before the formatting, as their row builds its own lines from the list.
  // The double negation turns a length of 0 into false, which React Native can render as nothing.
  if (name === 'equipments')
    return !!ad.equipments?.length && <RowAttributeEquipments {...row} value={ad.equipments} />;

  // False must reach the formatter as it is: it is an answer, shown as "Non meublé", and not a
  // missing value.
  const value = name === 'isFurnished' ? isFurnished(ad) : ad[name];
  const filledRow = {
    ...row,
    isFulfilled: isFullFilled(value),
    value: formatSecondaryClassifiedAttributes(name, value),
  };
  // The sheet explains a letter by the date of its diagnosis.
  if (value && (name === 'dpe' || name === 'ges') && ad.dpeDate && modalManager) {
    // The name is "dpe" or "ges" at this point, and it is also the name of the sheet to open. A
    // class without a date goes on to the plain row below, which cannot be pressed.
    const info = <IconInformationSecondary size={14} color={COLORS.BLACK} />;
    return <RowAttribute {...filledRow} rightIcon={info} onPress={() => modalManager.open(name)} />;
  }
  // Only the fee schedule reacts to a press, because its value is itself the link to open.
  return <RowAttribute {...filledRow} onPress={name === 'feeSchedule' ? () => openOrTell(`${value}`) : undefined} />;
}
