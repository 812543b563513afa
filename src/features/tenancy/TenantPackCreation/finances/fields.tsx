import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Select } from '@/forms/select/Select';
import { TextInput, type TextInputProps } from '@/forms/text/TextInput';
import { IconArrowBottom } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { Labelled } from '../StepPage';

interface Field {
  label: string;
  aside?: ReactNode;
  error?: string;
}

const stateOf = (label: string, error?: string) => ({
  'aria-label': label,
  hasError: error !== undefined,
  errorText: error,
  keepsMessageRoom: true,
});

export function DraftText({ label, aside, error, value = '', ...input }: Field & TextInputProps) {
  return (
    <Labelled label={label} aside={aside} hasError={error !== undefined}>
      <TextInput {...input} {...stateOf(label, error)} value={value} />
    </Labelled>
  );
}

export function DraftSelect<Value extends string>(props: Field & ComponentProps<typeof Select<Value>>) {
  const { label, error, ...select } = props;
  return (
    <Labelled label={label} hasError={error !== undefined}>
      <Select
        {...select}
        {...stateOf(label, error)}
        modalLabel={label}
        renderRightComponent={({ color }) => <IconArrowBottom size={16} color={color} />}
      />
    </Labelled>
  );
}

export function DeleteLink({ text, onPress }: { text: string; onPress(): void }) {
  return (
    <TrackedTouchableOpacity hitSlop={12} onPress={() => onPress()} style={styles.link}>
      <Text size={14} fontWeight={600} style={styles.delete}>
        {text}
      </Text>
    </TrackedTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  delete: { lineHeight: 20, color: COLORS.ERROR },
});
