import type { ReactElement } from 'react';
import type { KeyOf } from '@/i18n/TypedI18n';
import type { SharingApp } from '@/platform/sharing/AppInstalledChecker';
import type { ShareTarget } from '@/platform/sharing/share';
import {
  IconEmailSecondary,
  IconFacebookSecondary,
  IconMessengerSecondary,
  IconOptionsSecondary,
  IconTwitterSecondary,
  IconWhatsappSecondary,
} from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import type { TouchLabel } from '@/tracking/TOUCH';
import type { BottomSheetShareT } from './texts';

export interface ShareChannel {
  /** Its `utm_source`. */
  source: ShareTarget | 'messenger' | 'other';
  /** Its name in product events. */
  packageName: string;
  /** What must be installed. */
  app?: SharingApp;
  title: KeyOf<typeof BottomSheetShareT>;
  label: TouchLabel;
  icon: ReactElement;
}

const ICON_SIZE = METRICS.GRID_40;
const paperIconProps = { size: ICON_SIZE, color: COLORS.PAPER_1, backgroundColor: COLORS.PAPER_4 };

export const shareChannels: readonly ShareChannel[] = [
  {
    source: 'email',
    packageName: 'mail',
    title: 'socialItemEmail',
    label: 'SHARE_VIA_EMAIL',
    icon: <IconEmailSecondary {...paperIconProps} />,
  },
  {
    source: 'facebook',
    packageName: 'facebook',
    app: 'facebook',
    title: 'socialItemFacebook',
    label: 'SHARE_VIA_FACEBOOK',
    icon: <IconFacebookSecondary size={ICON_SIZE} />,
  },
  {
    source: 'messenger',
    packageName: 'fb-messenger',
    app: 'facebook messenger',
    title: 'socialItemMessenger',
    label: 'SHARE_VIA_MESSENGER',
    icon: <IconMessengerSecondary size={ICON_SIZE} />,
  },
  {
    source: 'whatsapp',
    packageName: 'whatsapp',
    app: 'whatsapp',
    title: 'socialItemWhatsapp',
    label: 'SHARE_VIA_WHATSAPP',
    icon: <IconWhatsappSecondary size={ICON_SIZE} />,
  },
  {
    source: 'twitter',
    packageName: 'twitter',
    app: 'twitter',
    title: 'socialItemTwitter',
    label: 'SHARE_VIA_TWITTER',
    icon: <IconTwitterSecondary size={ICON_SIZE} />,
  },
  {
    source: 'other',
    packageName: 'other',
    title: 'socialItemAutres',
    label: 'SHARE_MORE',
    icon: <IconOptionsSecondary {...paperIconProps} />,
  },
];
