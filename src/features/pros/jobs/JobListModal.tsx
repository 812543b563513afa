import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ProJob } from '@/domain/members/model/pro/ProProfile';
import { JobsSelectors, JobsSlice } from '@/domain/pros/store/JobsSlice';
import type { TextEntryHandle } from '@/forms/text/TextEntry';
import { TextInput } from '@/forms/text/TextInput';
import { failureText } from '@/services/answers/failureText';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { BackButton } from '@/ui/header/BackButton';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { ErrorMessageWithRetryButton } from '@/ui/list/ErrorMessageWithRetryButton';
import { Screen } from '@/ui/screen/Screen';
import { AutoCompleteList } from './AutoCompleteList';
import { JobPills } from './JobPills';
import { t } from './texts';

export const MAX_JOBS = 5;
const TYPING_PAUSE = 300;
const FOCUS_DELAY = 300;

interface Props {
  value?: readonly ProJob[] | null;
  /** On "Confirm" alone. */
  onChange?(jobs: ProJob[]): void;
  onBackAction?(): void;
}

export default function JobListModal({ value, onChange, onBackAction }: Props) {
  const dispatch = useDispatch();
  const [jobs, setJobs] = useState([...(value ?? [])]);
  const [text, setText] = useState('');
  const [hasSearched, setHasSearched] = useState(false);
  const [refusal, setRefusal] = useState<'alreadySelected' | 'tooManyJobs'>();
  const inputRef = useRef<TextEntryHandle>(null);

  const focusTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (text) return;
    focusTimer.current = setTimeout(() => inputRef.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(focusTimer.current);
  }, [text, jobs]);

  /** The page stays for as long as it slides away, and must not call the keyboard back. */
  function leave(wayOut: () => void) {
    clearTimeout(focusTimer.current);
    wayOut();
  }

  function search() {
    setHasSearched(true);
    dispatch(JobsSlice.actions.getJobsRequest({ label: text }));
  }
  useTimeout(search, !!text && TYPING_PAUSE, text);

  function pickJob(job: ProJob) {
    setText('');
    setHasSearched(false);
    if (jobs.some(({ id }) => id === job.id)) return setRefusal('alreadySelected');
    if (jobs.length >= MAX_JOBS) return setRefusal('tooManyJobs');
    setRefusal(undefined);
    setJobs([...jobs, job]);
  }

  const isSearching = !!text && hasSearched;
  return (
    <Screen
      title={t('title')}
      left={<BackButton onBackAction={onBackAction && (() => leave(onBackAction))} />}
      footer={<FullWidthButton text={t('confirm')} onPress={() => leave(() => onChange?.(jobs))} />}
    >
      <TextInput
        ref={inputRef}
        value={text}
        onChangeText={setText}
        placeholder={t('placeholder')}
        autoCorrect={false}
        returnKeyType="search"
        hasError={!!refusal}
        errorText={refusal && t(refusal)}
        keepsMessageRoom
        style={styles.field}
      />
      {isSearching && <Suggestions text={text} onPick={pickJob} onRetry={search} />}
      {!isSearching && jobs.length > 0 && (
        <>
          <Text role="heading" fontWeight={600} style={styles.text}>
            {t('yourJobs')}
          </Text>
          <JobPills jobs={jobs} onRemove={(job) => setJobs(jobs.filter(({ id }) => id !== job.id))} />
        </>
      )}
    </Screen>
  );
}

function Suggestions({ text, onPick, onRetry }: { text: string; onPick(job: ProJob): void; onRetry(): void }) {
  const items = useTypedSelector(JobsSelectors.items);
  const status = useTypedSelector(JobsSelectors.status);
  const error = useTypedSelector(JobsSelectors.error);
  const hasFailed = status === 'REJECTED';

  return (
    <>
      {hasFailed && (
        <ErrorMessageWithRetryButton onRetryPress={onRetry}>{failureText(error, 'detail')}</ErrorMessageWithRetryButton>
      )}
      <AutoCompleteList
        data={items}
        isLoading={status === 'PENDING'}
        currentQuery={text}
        emptyContent={!hasFailed && <Text style={styles.text}>{t('empty')}</Text>}
        onPress={onPick}
      />
    </>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: METRICS.SPACING_8 },
  text: { marginTop: METRICS.SPACING_12, lineHeight: 24, color: COLORS.BLACK },
});
