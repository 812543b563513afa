import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProJob } from '@/domain/members/model/pro/ProProfile';
import { InputSurface } from '@/forms/text/InputSurface';
import { TextInput, type TextInputProps } from '@/forms/text/TextInput';
import { SlidingPage } from '@/ui/sheet/engine/SlidingPage';
import JobListModal from './JobListModal';
import { JobPills } from './JobPills';
import { t } from './texts';

export interface PillInputProps extends Omit<TextInputProps, 'value' | 'onChange' | 'onPress' | 'editable'> {
  value?: readonly ProJob[] | null;
  onChange?(jobs: ProJob[]): void;
}

/** A profile's professions, chosen on a page over the whole screen. Any other prop is the text input's. */
export function PillInput({ value, onChange, style, ...input }: PillInputProps) {
  const [{ isOpen, openings }, setPicker] = useState({ isOpen: false, openings: 0 });
  const open = () => setPicker({ isOpen: true, openings: openings + 1 });
  const close = () => setPicker({ isOpen: false, openings });

  function confirm(jobs: ProJob[]) {
    onChange?.(jobs);
    close();
  }

  return (
    <View style={style}>
      <TextInput {...input} value="" onPress={open} />
      {!!value?.length && (
        <InputSurface isDisabled={input.isDisabled} onPress={open}>
          <JobPills jobs={value} />
          {/* A disabled button would swallow the press. */}
          <View style={StyleSheet.absoluteFill} />
        </InputSurface>
      )}
      <SlidingPage from="bottom" aria-label={t('title')} isVisible={isOpen} onDismiss={close}>
        {/* Opened again before it has slid away, it still starts from the field's value. */}
        <JobListModal key={openings} value={value} onChange={confirm} onBackAction={close} />
      </SlidingPage>
    </View>
  );
}
