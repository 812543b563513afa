import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IncrementalNumberInput } from '@/ui/input/IncrementalNumberInput';
import { AdCreationModal, type EditSheetProps } from '@/ui/sheet/AdCreationModal';
import { SheetForm } from './SheetForm';
import { minimumNightsT as t } from './texts';
import { Tip } from './Tip';
import { useDraft } from './useDraft';

interface CounterProps extends EditSheetProps {
  value?: number | null;
  onChange(count: number): void;
}

interface Props extends CounterProps {
  /** 0 is no bound. */
  minValue?: number;
  maxValue?: number;
  placeholder?: string;
  /** The line under the figures. */
  labelOf?(count: number): string;
  /** Above the counter. */
  children?: ReactNode;
}

/** A count that is stepped or typed. One that is typed out of bounds can't be confirmed. */
export function IncrementalNumberInputModal(props: Props) {
  const { title, icon, ref, value, onChange, minValue, maxValue, placeholder, labelOf, children } = props;
  const [count, setCount, markConfirmed] = useDraft(value || undefined, Boolean);
  const isValid = count !== undefined && count >= (minValue || 0) && count <= (maxValue || Number.MAX_SAFE_INTEGER);

  function confirm() {
    if (!isValid) return;
    markConfirmed();
    onChange(count);
  }

  return (
    <AdCreationModal ref={ref} title={title} icon={icon}>
      <SheetForm label={undefined} isDisabled={!isValid} onConfirm={confirm}>
        <View style={styles.area}>
          {children}
          <IncrementalNumberInput
            enabledKeyboardInput
            value={count}
            onChange={setCount}
            min={minValue ?? 0}
            max={maxValue}
            placeholder={placeholder}
            label={labelOf?.(count ?? 0)}
          />
        </View>
      </SheetForm>
    </AdCreationModal>
  );
}

export function MinimumNightsModal(props: CounterProps) {
  return (
    <IncrementalNumberInputModal
      {...props}
      minValue={1}
      maxValue={90}
      placeholder="1"
      labelOf={(count) => t('label', { count })}
    >
      <Tip title={t('tip.title')} desc={t('tip.desc')} />
    </IncrementalNumberInputModal>
  );
}

const styles = StyleSheet.create({ area: { minHeight: 180, justifyContent: 'center' } });
