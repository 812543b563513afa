import { useId, useState } from 'react';
import { useDispatch } from 'react-redux';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { SearchClassifiedsSelectors } from '@/domain/classified/store/lists/classifiedListSlices';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';
import { SavedSearchSelectors, SavedSearchSlice } from '@/domain/search/store/SavedSearchSlice';
import { TextInput } from '@/forms/text/TextInput';
import { NavigationActions } from '@/navigation/actions';
import { TOUCH } from '@/tracking/TOUCH';
import { InfoCard } from '@/ui/card/InfoCard';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { Notice } from '@/ui/sheet/Notice';
import { useModal } from '@/ui/sheet/useModal';
import { categoryName } from '../model/categoryName';
import { failedSaveText } from '../tasks/tellFailedSave';
import { successT, t } from './texts';

const { saveSearchRequest, saveSearchClean } = SavedSearchSlice.actions;

/** Saves the current search under a name. Its route goes once the sheet has. */
export default function SaveSearchPopUp() {
  const dispatch = useDispatch();
  const { isVisible, handleClose } = useModal(true);
  const activeFilters = useTypedSelector(ClassifiedFiltersSelectors.searchActiveFilters);
  const config = useTypedSelector(ClassifiedFiltersSelectors.filterConfig);
  const hasTooManyResults = useTypedSelector(SearchClassifiedsSelectors.hasTooManyResults);
  const formId = useId();
  const status = useTypedSelector((state) => SavedSearchSelectors.saveStatusFor(state, formId));
  const error = useTypedSelector(SavedSearchSelectors.error);
  const isSaving = status === 'PENDING';

  const { terms, category, location } = activeFilters;
  const [name, setName] = useState(() => terms || categoryName(category, config) || location?.locationValue.name || '');
  const isNamed = !!name.trim();
  const [errorText, setErrorText] = useState<string>();

  useOutcome(status, {
    resolved() {
      handleClose();
      const text = hasTooManyResults ? successT('alertSavedWithoutMail') : t('validationText');
      const message = { title: t('validationTitle'), text };
      dispatch(ToastSlice.actions.pushValidation({ message, toastDelay: 1000 }));
      dispatch(saveSearchClean());
    },
    rejected: () => setErrorText(failedSaveText(error)),
  });

  function changeName(text: string) {
    setName(text);
    setErrorText(undefined);
  }

  function save() {
    // The keyboard's key gets past the button.
    if (isSaving || !isNamed) return;
    setErrorText(undefined);
    dispatch(saveSearchRequest({ formId, activeFilters, currentSearchName: name }));
  }

  return (
    <BottomSheet
      aria-label={t('save')}
      enableDynamicSizing
      isVisible={isVisible}
      onClose={() => dispatch(NavigationActions.back())}
    >
      <Notice
        title={t('save')}
        buttons={[
          { text: t('save'), label: TOUCH.SAVE_SEARCH, isDisabled: !isNamed, isLoading: isSaving, onPress: save },
        ]}
      >
        {hasTooManyResults && <InfoCard text={t('hasTooManyResults')} />}
        <TextInput
          label={t('searchName')}
          value={name}
          onChangeText={changeName}
          hasError={!!errorText}
          errorText={errorText}
          keepsMessageRoom
          multiline
          autoCapitalize="sentences"
          autoCorrect={false}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          onSubmitEditing={save}
        />
      </Notice>
    </BottomSheet>
  );
}
