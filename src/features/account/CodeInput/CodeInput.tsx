import { useId, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InputMessage } from '@/forms/text/InputMessage';
import { KEYBOARDS } from '@/forms/text/KEYBOARDS';
import { TextEntry, type TextEntryHandle } from '@/forms/text/TextEntry';
import { IconWarningTriangleOutline } from '@/theme/icons/icons';
import { ROOM_FOR_TAILS } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { CodeCell } from './CodeCell';
import { t } from './texts';
import { usePastedCode } from './usePastedCode';

const BEGINS_AS_NUMBER = /^[+-]?\d/;

interface Props {
  length?: number;
  value?: string;
  onChange?(value: string): void;
  onFocus?(): void;
  hasError?: boolean;
  errorText?: string;
  editable?: boolean;
  /** Marks the next cell from the start. The keyboard opens in any case. */
  autoFocus?: boolean;
  /** Shown in each empty cell. */
  placeholder?: string;
}

/** A row of cells that only draw: one unseen field over them takes typing, deleting, autofill and pasting. */
export function CodeInput(props: Props) {
  const { length = 6, value = '', onChange, onFocus, hasError, errorText, editable = true, placeholder } = props;
  const id = useId();
  const field = useRef<TextEntryHandle>(null);
  const [hasBegun, setHasBegun] = useState(!!props.autoFocus);
  const startFocus = () => setHasBegun(true);
  const focusedIndex = hasBegun ? Math.min(value.length, length - 1) : undefined;
  const message = hasError && editable ? errorText : undefined;

  useUpdate(startFocus, [value]);
  // Callers start afresh at the focus that follows a refused code, so there must be one on every system.
  useUpdate(() => field.current?.blur(), [editable]);
  usePastedCode((text) => {
    if (!value && text.length === length && BEGINS_AS_NUMBER.test(text)) onChange?.(text);
  });

  return (
    <View style={[styles.entry, { maxWidth: length * METRICS.GRID_64 }]}>
      <View onPointerDown={startFocus} onTouchStart={startFocus}>
        <View aria-hidden style={styles.cells}>
          {Array.from({ length }, (_, index) => (
            <CodeCell
              key={index}
              character={value[index]}
              placeholder={placeholder}
              isFocused={index === focusedIndex}
              hasError={hasError}
            />
          ))}
        </View>
        <View style={StyleSheet.absoluteFill}>
          <TextEntry
            {...KEYBOARDS.oneTimeCode}
            ref={field}
            aria-label={t('label')}
            description={{ id, text: message }}
            hasError={hasError}
            value={value}
            maxLength={length}
            editable={editable}
            autoFocus
            caretHidden
            onChangeText={onChange}
            onFocus={onFocus}
            style={styles.field}
          />
        </View>
      </View>
      {!!message && (
        <View id={id} style={styles.error}>
          <IconWarningTriangleOutline size={16} color={COLORS.ERROR} />
          <InputMessage size="tiny" text={message} style={styles.errorText} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { width: '100%', alignSelf: 'center' },
  cells: { flexDirection: 'row', justifyContent: 'space-between', gap: METRICS.SPACING_8 },
  // iOS hands no touch to a view that is wholly transparent.
  field: { height: METRICS.GRID_48, color: COLORS.TRANSPARENT, opacity: 0.02 },
  error: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8, marginTop: METRICS.SPACING_12 },
  errorText: { ...ROOM_FOR_TAILS, flex: 1, lineHeight: 14 },
});
