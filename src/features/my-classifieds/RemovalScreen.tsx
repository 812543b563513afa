import { useEffect, type ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import { NavigationActions } from '@/navigation/actions';
import { CloseButton } from '@/ui/header/CloseButton';
import { Screen } from '@/ui/screen/Screen';

/** The frame of the screens that act on the ad held for removal. It lets go of that ad when it closes. */
export function RemovalScreen({ footer, children }: { footer: ReactNode; children: ReactNode }) {
  const dispatch = useDispatch();
  useEffect(() => () => void dispatch(ClassifiedRemoveSlice.actions.clean()), [dispatch]);

  return (
    <Screen
      header="bar"
      left={null}
      right={<CloseButton onClose={() => dispatch(NavigationActions.back())} />}
      footer={footer}
    >
      {children}
    </Screen>
  );
}
