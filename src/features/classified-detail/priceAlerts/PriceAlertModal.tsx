import { useCallback, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  ClassifiedPriceAlertSelectors,
  ClassifiedPriceAlertSlice,
} from '@/domain/classified/store/details/ClassifiedPriceAlertSlice';
import { bottomSheetPriceAlertT as t } from '@/domain/classified/tasks/texts';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { useKnown } from '@/ui/hooks/useKnown';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import type { SheetBinding } from '../sheets/SheetBinding';
import { BottomSheetPriceAlertOwner } from './BottomSheetPriceAlertOwner';
import { PriceAlertForm } from './PriceAlertForm';

const { classifiedPriceAlertRequestCreate, classifiedPriceAlertRequestList } = ClassifiedPriceAlertSlice.actions;

/** The owner reads the alerts of all; anyone else holds only their own, and sets it. */
export function PriceAlertModal(sheet: SheetBinding) {
  const dispatch = useDispatch();
  const { classified: { slug, uuid } = {}, isMyClassified } = useClassifiedContext();
  const alerts = useTypedSelector((state) => ClassifiedPriceAlertSelectors.priceAlerts(state, slug));
  const status = useTypedSelector((state) => ClassifiedPriceAlertSelectors.statusTypeCreation(state, slug));
  const listStatus = useTypedSelector((state) => ClassifiedPriceAlertSelectors.statusType(state, slug));
  const [sentPrice, setSentPrice] = useState<number>();

  const isListShown = isMyClassified && sheet.isVisible;
  const loadAlerts = useCallback(() => {
    if (slug && uuid) dispatch(classifiedPriceAlertRequestList({ slug, uuid }));
  }, [dispatch, slug, uuid]);
  useEffect(() => {
    if (isListShown) loadAlerts();
  }, [isListShown, loadAlerts]);
  // A member who has an alert changes it: sent as a new one, it would stand beside the first.
  const isSetHere = !isMyClassified && sheet.isVisible;
  const ownAlert = useKnown({ isKnown: !!alerts, status: listStatus, ask: loadAlerts }, isSetHere);

  if (isMyClassified) return <BottomSheetPriceAlertOwner {...sheet} priceAlerts={alerts} />;

  function submit(price: number) {
    if (!slug || !uuid) return;
    dispatch(classifiedPriceAlertRequestCreate({ priceAlertUuid: alerts?.[0]?.uuid, price, slug, uuid }));
    setSentPrice(price);
    sheet.onClose();
  }

  return (
    <BottomSheetModal {...sheet} aria-label={t('title')}>
      {ownAlert.status === StatusType.REJECTED ? (
        <LoadFailure onRetry={ownAlert.retry} />
      ) : (
        <PriceAlertForm
          defaultPrice={alerts?.[0]?.price}
          failedPrice={status === StatusType.REJECTED ? sentPrice : undefined}
          isLoading={status === StatusType.PENDING || ownAlert.status === StatusType.PENDING}
          onSubmit={submit}
        />
      )}
    </BottomSheetModal>
  );
}
