import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Footer } from '@/ui/overlay/Footer';
import { useMapContext } from './MapContext';
import { t } from './texts';

/** The button alone, for the `footer` of a `Screen`. */
export function MapSubmitButton({ text = t('submit') }: { text?: string }) {
  const { onSubmit, picks } = useMapContext();
  // Until the picked place has come, the former one would go out in its stead.
  return <FullWidthButton text={text} isLoading={picks.isPicking} onPress={() => picks.isPicking || onSubmit()} />;
}

/** In a bar of its own, while a place is selected: for a sheet. */
export function MapValidateButton({ text }: { text?: string }) {
  return (
    !!useMapContext().formattedAddress && (
      <Footer isOpen>
        <MapSubmitButton text={text} />
      </Footer>
    )
  );
}
