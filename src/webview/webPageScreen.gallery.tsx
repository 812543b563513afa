import { useDispatch } from 'react-redux';
import { goBackAction } from '@/core/goBackAction';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { withQvlRedirect } from '@/links/addresses/withQvlRedirect';
import { WebPageScreen } from './WebPageScreen';

export default function WebPageScreenGallery() {
  const dispatch = useDispatch();
  const leaveWith = (text: string) => () => {
    dispatch(ToastSlice.actions.pushValidation({ message: { text } }));
    dispatch(goBackAction());
  };

  return (
    <WebPageScreen
      url={withQvlRedirect(buildQvlURL('/demo/payment'))}
      title="Paiement"
      ends={[
        { on: 'next__ui__booking__uuid__confirmation', act: leaveWith('Paiement reçu') },
        { on: 'qox_app_member_show', blocksPage: true, act: leaveWith('Commande abandonnée') },
      ]}
    />
  );
}
