import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedRemoveSelectors, ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import { replaceToDonateAction } from '@/navigation/destinations/classifiedManagement';
import { IconTrashFilled } from '@/theme/icons/icons';
import { METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { useLeave } from '@/ui/hooks/useLeave';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { Notice } from '@/ui/sheet/Notice';
import { RemovalScreen } from '../RemovalScreen';
import { t } from './texts';

/** Asks before the held ad is deleted for good. */
export default function ClassifiedDeleteScreen() {
  const dispatch = useDispatch();
  const leave = useLeave();
  const classified = useTypedSelector(ClassifiedRemoveSelectors.classified);
  const status = useTypedSelector(ClassifiedRemoveSelectors.statusType);
  const isFetching = useTypedSelector(ClassifiedRemoveSelectors.isFetching);

  useOutcome(status, {
    resolved() {
      leave(replaceToDonateAction('MY_CLASSIFIEDS'));
      dispatch(
        ToastSlice.actions.pushValidation({
          message: { title: t('deleted'), text: t('validationText') },
          toastDelay: 1000,
        }),
      );
    },
  });

  function confirm() {
    if (!classified) return;
    dispatch(ClassifiedRemoveSlice.actions.deleteClassifiedRequest({ classified }));
    trackQvlEvent('ad - ad deleted', { ad_category: classified.category, ad_type: classified.type });
  }

  return (
    <RemovalScreen
      footer={
        status !== 'RESOLVED' && (
          <FullWidthButton
            type="warning"
            text={t('delete')}
            isLoading={isFetching}
            isDisabled={isFetching}
            onPress={confirm}
          />
        )
      }
    >
      <View style={styles.centred}>
        <Notice picture={<IconTrashFilled size={64} />} title={t('title')} titleSize="h4" text={t('subtitle')} />
      </View>
    </RemovalScreen>
  );
}

// The notice has side margins of its own.
const styles = StyleSheet.create({
  centred: { flexGrow: 1, justifyContent: 'center', marginHorizontal: -METRICS.SPACING_24 },
});
