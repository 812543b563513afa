/*
 * Turns the status of an account into a sheet by way of a table: the status picks a layout, and
 * the layout names the texts, the card and the button to show. The button either closes the sheet
 * or starts a creation through the props.
 */
import { findEntry } from '@/core/entryIn';
import type { StripeAccount, StripeAccountStatus } from '@/domain/payments/model/StripeAccount';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { InfoCard } from '@/ui/card/InfoCard';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { Advantages } from './Advantages';
import { creationButton, type PayoutPromptProps } from './creationButton';
import { Paragraph } from './Paragraph';
import { accountT as t } from './texts';

/**
 * The values are keys of accountT, and a field left out means that its part is not drawn, except
 * for the title, which falls back to 'title'.
 */
interface Layout {
  title?: 'titleEnabled';
  card?: 'infosStatusUncompleted' | 'infosStatusPending' | 'infosStatusEnabled';
  description?: 'descriptionNone' | 'description';
  hasAdvantages?: true;
  button?: 'create' | 'finalize' | 'manage';
}

/**
 * The Record type obliges a new status to get its layout here.
 */
const LAYOUTS: Record<StripeAccountStatus, Layout> = {
  none: { description: 'descriptionNone', hasAdvantages: true, button: 'create' },
  uncompleted: { card: 'infosStatusUncompleted', description: 'description', button: 'finalize' },
  pending: { card: 'infosStatusPending', description: 'description', hasAdvantages: true, button: 'manage' },
  enabled: { title: 'titleEnabled', card: 'infosStatusEnabled', button: 'manage' },
};

/** The older prompt, which tells the state of the account. */
export function BottomSheetStripe({ stripeAccount, ...prompt }: PayoutPromptProps & { stripeAccount?: StripeAccount }) {
  const { isVisible, onClose } = prompt;
  // No account counts as 'none'. A status without an entry, such as "rejected", gives an empty
  // layout: the default title and no button.
  const { title, card, description, hasAdvantages, button } = findEntry(LAYOUTS, stripeAccount?.status ?? 'none') ?? {};

  return (
    <NoticeSheet
      isVisible={isVisible}
      onClose={onClose}
      onShown={() => trackQvlEvent('vacation booking - my stripe status')}
      title={t(title ?? 'title')}
      buttons={
        button && [
          button === 'manage' ? { text: t(button), onPress: () => onClose() } : creationButton(t(button), prompt),
        ]
      }
    >
      {card && <InfoCard title={t(`${card}.title`)} text={t(`${card}.description`)} />}
      {description && <Paragraph>{t(description)}</Paragraph>}
      {hasAdvantages && (
        <Advantages
          title={t('advantages.title')}
          texts={[t('advantages.advantage3'), t('advantages.advantage4'), t('advantages.advantage5')]}
        />
      )}
    </NoticeSheet>
  );
}
