import type { ComponentProps } from 'react';
import { URLS } from '@/links/addresses/URLS';
import { useModal } from '@/ui/sheet/useModal';
import { WebviewModal } from '@/webview/WebviewModal';
import { SwitchBooleanModal } from '../../sheets/SwitchBooleanModal';
import { withConfirmationModal } from '../../sheets/withConfirmationModal';
import { RecommendationStatus } from '../Card';
import { cardInput, toSwitchProps, type CardInputProps, type Toggle } from '../cardInput';
import { cardT } from '../texts';
import { ConfirmSecureBookingModal } from './ConfirmSecureBookingModal';
import { secureBookingT as t } from './texts';

export interface SecureBookingValue extends Toggle {
  /** Such an ad has no choice, and so no card. */
  mustHaveSecureBooking?: boolean;
}

export function SecureBookingCardInput(props: CardInputProps<SecureBookingValue>) {
  return props.value?.mustHaveSecureBooking ? null : <SecureBookingCard {...props} />;
}

const SecureBookingCard = cardInput<SecureBookingValue>({
  renderValue: ({ value }) =>
    value?.isChecked == null ? null : t(value.isChecked ? 'secureBookingOn' : 'secureBookingOff'),
  cardProps: ({ value }) => ({
    recommendationStatus: RecommendationStatus.FREE,
    buttonLabel: cardT(value ? 'edit' : 'add'),
  }),
  renderSheet: (props, ref) => <SecureBookingSheet {...toSwitchProps(props)} ref={ref} />,
});

const ConfirmedSwitch = withConfirmationModal(SwitchBooleanModal);
const ADVANTAGES = ['listItem1', 'listItem2', 'listItem3'] as const;

function SecureBookingSheet(props: ComponentProps<typeof SwitchBooleanModal>) {
  const articleModal = useModal();
  return (
    <>
      <ConfirmedSwitch
        {...props}
        label={t('enable')}
        description={t('description')}
        tagTheme="FREE"
        tip={{
          title: t('tip.title'),
          bulletItems: ADVANTAGES.map((key) => ({ key, text: t(`tip.${key}`) })),
          isOpen: true,
          linkText: t('tip.link'),
          onPressLink: articleModal.open,
        }}
        shouldModalRender={(wasOn, isOn) => wasOn && !isOn}
        renderModalComponent={ConfirmSecureBookingModal}
      />
      <WebviewModal
        aria-label={t('tip.link')}
        isVisible={articleModal.isVisible}
        onVisibilityChange={articleModal.handleClose}
        initialUrl={URLS.BLOG_BOOKING}
        enableAutomaticDeeplink={false}
      />
    </>
  );
}
