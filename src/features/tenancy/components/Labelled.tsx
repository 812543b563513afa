/*
 * Puts a visible label above text inputs and selects, and brings fields in error into view when
 * the user tries to move on. A form provides two contexts: a count of refusals and a way to scroll
 * to a view. When the count changes, a labelled field that has an error passes its own view to the
 * scroll function. Outside such a form the defaults apply: the count stays at 0 and scrolling does
 * nothing.
 */
import { createContext, use, useRef, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Select } from '@/forms/select/Select';
import { TextInput, type TextInputProps } from '@/forms/text/TextInput';
import { IconArrowBottom } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { Row } from '@/ui/layout/Row';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';

/** How often the footer's button has refused to move on. */
export const RefusalCountContext = createContext(0);

/** A page that scrolls to its fields in error says how. */
export const ScrollToFieldContext = createContext((_field: View | null) => {});

/**
 * The count is the only dependency, so a new act at each render doesn't trigger anything by
 * itself.
 */
export function useOnRefusal(act: () => void) {
  useUpdate(() => void act(), [use(RefusalCountContext)]);
}

export const OptionalTag = () => (
  <View>
    <Tag isSmall tagTheme={TAG_THEMES.OPTIONAL} />
  </View>
);

interface LabelledProps {
  label: string;
  /** After the label. */
  aside?: ReactNode;
  hasError?: boolean;
  children: ReactNode;
}

/** A field under a label that has room for a tag or a hint. The field names itself to screen readers. */
export function Labelled({ label, aside, hasError, children }: LabelledProps) {
  const view = useRef<View>(null);
  const scrollToField = use(ScrollToFieldContext);
  useOnRefusal(() => hasError && scrollToField(view.current));

  // Android may flatten a view that only does layout. collapsable={false} keeps it native, so that
  // the ref can be scrolled to.
  return (
    <View ref={view} collapsable={false}>
      <Row align="center" gap={METRICS.SPACING_8}>
        <Text aria-hidden size="small" fontWeight={600} style={styles.title}>
          {label}
        </Text>
        {aside}
      </Row>
      {children}
    </View>
  );
}

interface LabelledFieldProps {
  label: string;
  aside?: ReactNode;
  error?: string;
}

/**
 * Only undefined means no error: an empty string still marks the field. Both callers spread this
 * after their own props, so it wins over them.
 */
const inputProps = (label: string, error?: string) => ({
  'aria-label': label,
  hasError: error !== undefined,
  errorText: error,
  keepsMessageRoom: true,
});

export function LabelledText({ label, aside, error, value = '', ...input }: LabelledFieldProps & TextInputProps) {
  return (
    <Labelled label={label} aside={aside} hasError={error !== undefined}>
      <TextInput {...input} {...inputProps(label, error)} value={value} />
    </Labelled>
  );
}

export function LabelledSelect<Value extends string>(props: LabelledFieldProps & ComponentProps<typeof Select<Value>>) {
  const { label, error, ...select } = props;
  return (
    <Labelled label={label} hasError={error !== undefined}>
      <Select
        {...select}
        {...inputProps(label, error)}
        modalLabel={label}
        // The longest choices need two lines.
        multiline
        renderRightComponent={({ color }) => <IconArrowBottom size={16} color={color} />}
      />
    </Labelled>
  );
}

const styles = StyleSheet.create({ title: { flexShrink: 1, color: COLORS.BLACK } });
