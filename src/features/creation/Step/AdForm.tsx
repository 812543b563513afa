import type { ReactNode } from 'react';
import { FormProvider } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { METRICS } from '@/theme/tokens';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { QvlForm } from '../binding/QvlForm';
import type { useAdForm } from './useAdForm';

interface Props extends ReturnType<typeof useAdForm> {
  onValueChanged?(position: number): void;
  /** Above the cards. */
  children?: ReactNode;
}

/** The cards of some fields of the ad. Each saves its own changes. */
export function AdForm(props: Props) {
  const { form, notifications, scrollView, registerRefForInput, fields, onValueChanged, children } = props;
  return (
    <ScreenScrollView ref={scrollView} contentContainerStyle={styles.cards}>
      {children}
      <QvlForm {...notifications}>
        <FormProvider {...form}>
          {fields.map((Field, position) => (
            <Field
              key={Field.displayName}
              ref={registerRefForInput(position)}
              onValueChanged={() => onValueChanged?.(position)}
            />
          ))}
        </FormProvider>
      </QvlForm>
    </ScreenScrollView>
  );
}

const styles = StyleSheet.create({
  cards: { paddingVertical: METRICS.SPACING_16 },
});
