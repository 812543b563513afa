import { useRef, type ReactNode, type RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { Card, type CardProps } from './Card';
import { cardT } from './texts';

/** What a form, or `withFormField`, hands every card. */
export interface CardInputProps<Value> extends Pick<
  CardProps,
  'title' | 'icon' | 'isRequired' | 'errorMessage' | 'ref'
> {
  value?: Value | null;
  onChange(value: Value): void;
  dependency?: unknown;
}

/** How a form holds a yes or no: a bare false would count as missing. */
export interface Toggle {
  isChecked?: boolean;
}

/** A card's properties as a sheet with a switch takes them. */
export const toSwitchProps = ({ title, icon, value, onChange }: Omit<CardInputProps<Toggle>, 'ref'>) => ({
  title,
  icon,
  value: !!value?.isChecked,
  onChange: (isChecked: boolean) => onChange({ isChecked }),
});

type ValueProps<Value, Extra> = Omit<CardInputProps<Value>, 'ref'> & Extra;

/** None of these may call a hook: an input that reads the store is a component around its `cardInput`. */
export interface CardDefinition<Value, Extra = unknown> {
  /** A text or an element. Null or undefined means "not filled" and "Add"; the empty text is a filled, empty line. */
  renderValue(props: ValueProps<Value, Extra>): ReactNode;
  /** Here `onChange` also closes the sheet. */
  renderSheet(props: ValueProps<Value, Extra>, ref: RefObject<SheetHandle | null>): ReactNode;
  /** Laid over what the card is given. */
  cardProps?(props: ValueProps<Value, Extra>): CardProps;
}

/** A card that shows a field's value and opens the sheet in which it is edited. */
export function cardInput<Value, Extra = unknown>({
  renderValue,
  renderSheet,
  cardProps,
}: CardDefinition<Value, Extra>) {
  return function CardInput({ ref, ...rest }: CardInputProps<Value> & Extra) {
    const props = rest as unknown as ValueProps<Value, Extra>;
    const { title, icon, isRequired, errorMessage, onChange } = props;
    const sheetRef = useRef<SheetHandle>(null);
    const renderedValue = renderValue(props);

    function confirm(value: Value) {
      onChange(value);
      sheetRef.current?.close();
    }

    return (
      <>
        <Card
          {...{ ref, title, icon, isRequired, errorMessage }}
          buttonLabel={cardT(renderedValue == null ? 'add' : 'edit')}
          buttonAction={() => sheetRef.current?.open()}
          {...cardProps?.(props)}
        >
          <CardValue>{renderedValue}</CardValue>
        </Card>
        {renderSheet({ ...props, onChange: confirm }, sheetRef)}
      </>
    );
  };
}

/** A card's line of value, or the line that says there is none. An element is drawn as it is. */
export function CardValue({ children }: { children?: ReactNode }) {
  if (children == null) return <Text style={[styles.value, styles.missing]}>{cardT('notFulfilled')}</Text>;
  return typeof children === 'object' ? children : <Text style={styles.value}>{children}</Text>;
}

const styles = StyleSheet.create({
  value: { minHeight: 22, lineHeight: 22, color: COLORS.BLACK },
  missing: { color: COLORS.PAPER_1 },
});
