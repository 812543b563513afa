/*
 * Builds the two cards for a property's energy ratings from one definition, which differs only by
 * the type given to it. The date of the diagnosis decides whether a card is shown, and also goes
 * into the options and the texts. Card and sheet take their wording from the same translation
 * function, so a letter reads alike in both.
 */
import { StyleSheet } from 'react-native';
import { DpeGesLegend } from '@/domain/classified/components/energy/DpeGesLegend';
import { LetterRounded } from '@/domain/classified/components/energy/LetterRounded';
import type { EnergyClass } from '@/domain/classified/model/attributes/ClassifiedAttributes';
import {
  getEnergyColor,
  getEnergyLetterColor,
  getEnergyTranslation,
  noIconEnergyValues,
  type EnergyType,
} from '@/domain/classified/model/energy/energyClasses';
import { SelectInputModal } from '@/forms/select/SelectInputModal';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Row } from '@/ui/layout/Row';
import { Tip } from '../../sheets/Tip';
import { cardInput } from '../cardInput';
import { getEnergyOptions } from './getEnergyOptions';
import { energyT as t } from './texts';

/** The `dependency` is the date of the diagnosis, without which a letter means nothing. */
const energyCardInput = (type: EnergyType) =>
  cardInput<EnergyClass, { dependency?: string | null }>({
    // Values listed in `noIconEnergyValues` get their text without a letter badge: "NA" reads just
    // "Vierge", while C shows its letter and then its range.
    renderValue: ({ value, dependency: date }) =>
      value ? (
        <Row align="center" gap={METRICS.SPACING_8}>
          {!noIconEnergyValues.includes(value) && (
            <LetterRounded
              isRounded={false}
              label={value}
              backgroundColor={getEnergyColor(type, value)}
              textColor={getEnergyLetterColor(value)}
            />
          )}
          <Text style={styles.range}>{getEnergyTranslation(type, value, date)}</Text>
        </Row>
      ) : null,
    // Null, undefined and an empty date all hide the card.
    cardProps: ({ dependency: date }) => ({ isDisplayed: !!date }),
    // The legend above the options explains the value already held by the field, for the same date
    // as the options.
    renderSheet: ({ title, value, onChange, dependency: date }, ref) => (
      <SelectInputModal
        ref={ref}
        title={title}
        options={getEnergyOptions(type, date)}
        value={value}
        onChange={onChange}
        ListHeaderComponent={
          <Tip title={t('legend')} style={styles.legend}>
            <DpeGesLegend energyType={type} value={value} translatedValue={getEnergyTranslation(type, value, date)} />
          </Tip>
        }
      />
    ),
  });

/**
 * Made once, at module level: a component created during a render would be a new type each time
 * and lose its open sheet.
 */
export const DpeCardInput = energyCardInput('dpe');
export const GesCardInput = energyCardInput('ges');

const styles = StyleSheet.create({
  range: { flex: 1, lineHeight: 22, color: COLORS.BLACK },
  legend: { marginBottom: METRICS.SPACING_8 },
});
