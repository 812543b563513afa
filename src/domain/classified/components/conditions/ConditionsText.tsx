import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { openOrTell } from '@/links/outside/openOrTell';
import { RichText, type RichTextProps } from '@/ui/text/RichText';

const options = { actionsById: { conditions: () => openOrTell(WEBVIEWS.TERMS_OF_VACATIONS_RENTAL_URL) } };

/** A text of `cancellationConditionsT`, whose links open the terms of holiday rentals in the browser. */
export function ConditionsText(props: Omit<RichTextProps, 'options'>) {
  return <RichText {...props} options={options} />;
}
