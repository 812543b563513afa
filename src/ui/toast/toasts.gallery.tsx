import { useDispatch } from 'react-redux';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { GalleryPage } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { Button } from '../button/Button';

const { pushError, pushInfo, pushValidation } = ToastSlice.actions;

const REQUESTS = {
  Error: pushError({
    message: { title: 'Envoi impossible', text: 'Problème de connexion Internet. Veuillez réessayer ultérieurement.' },
  }),
  'Error for 5 s': pushError({ message: { text: 'Une erreur inconnue est survenue…' }, duration: 5000 }),
  Information: pushInfo({ message: { text: 'Votre annonce sera visible <b>dans quelques minutes</b>.' } }),
  Confirmation: pushValidation({ message: { text: 'Votre demande a bien été prise en compte' } }),
};

export default function ToastsGallery() {
  const dispatch = useDispatch();
  return (
    <GalleryPage title="Toasts">
      <Specimen name="Each press queues one">
        {Object.entries(REQUESTS).map(([name, request]) => (
          <Button key={name} type="secondary" text={name} onPress={() => dispatch(request)} />
        ))}
      </Specimen>
    </GalleryPage>
  );
}
