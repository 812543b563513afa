import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logger } from '@/core/logger';
import type { SharingApp } from '@/platform/sharing/AppInstalledChecker';
import { clipboard } from '@/platform/sharing/clipboard';
import { IconCheckCircle, IconLink } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import type { EventProperties } from '@/tracking/EventTypes';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { ListItemWithRightAndLeftIcons } from '../row/ListItemWithRightAndLeftIcons';
import { BottomSheet } from '../sheet/BottomSheet';
import { BottomSheetTitle } from '../sheet/BottomSheetTitle';
import { shareChannels } from './shareChannels';
import { shareContentOf, type ShareContent, type SharedAd } from './ShareContent';
import { shareVia, tellShareFailure } from './shareVia';
import { BottomSheetShareT as t } from './texts';

export interface BottomSheetShareProps {
  isVisible?: boolean;
  setModalVisible(isVisible: boolean): void;
  appsAvailabilityItems: Partial<Record<SharingApp, { isAvailable: boolean }>>;
  title?: string;
  /** What is shared: this, or else the ad, with its price written for the locale. */
  shareOptionObject?: ShareContent;
  classified?: SharedAd;
  currentUserLocale?: string;
  /** A JPEG on the device, sent with the link. */
  shareUri?: string;
  /** Adds a row that copies the address of `shareOptionObject`. */
  showCopyClipboardOption?: boolean;
  clipboardText?: string;
  isProProfileSharing?: boolean;
  /** Added to the events of a professional profile. */
  trackingData?: EventProperties;
}

export function BottomSheetShare(props: BottomSheetShareProps) {
  const { isVisible, setModalVisible, appsAvailabilityItems, title = t('title'), shareOptionObject } = props;
  const [isCopied, setIsCopied] = useState(false);
  const channels = shareChannels.filter(({ app }) => !app || appsAvailabilityItems[app]?.isAvailable);

  const sharing = {
    content: shareOptionObject ?? shareContentOf(props.classified ?? {}, props.currentUserLocale),
    pictureUri: props.shareUri,
    close: () => setModalVisible(false),
    record(app_package_name: string) {
      if (!props.isProProfileSharing) trackQvlEvent('ad - ad shared', { app_package_name });
      else trackQvlEvent('pro - profile pro shared', { app_package_name, ...props.trackingData });
    },
  };

  async function copyToClipboard() {
    if (!shareOptionObject?.url) return;
    try {
      await clipboard.copy(shareOptionObject.url);
      setIsCopied(true);
    } catch (error) {
      logger.warn('The link was not copied', error);
      tellShareFailure();
    }
  }

  return (
    <BottomSheet enableDynamicSizing aria-label={title} isVisible={isVisible} onClose={sharing.close}>
      <View style={styles.wrapper}>
        <BottomSheetTitle size="h6" style={styles.title}>
          {title}
        </BottomSheetTitle>
        {props.showCopyClipboardOption && (
          <ListItemWithRightAndLeftIcons
            title={props.clipboardText}
            aria-label={isCopied ? t('copied') : undefined}
            icon={
              isCopied ? (
                <IconCheckCircle size={METRICS.GRID_40} color={COLORS.BRAND} />
              ) : (
                <IconLink size={METRICS.GRID_40} />
              )
            }
            label={TOUCH.SHARE_MORE}
            onPress={copyToClipboard}
          />
        )}
        {channels.map((channel) => (
          <ListItemWithRightAndLeftIcons
            key={channel.source}
            title={t(channel.title)}
            icon={channel.icon}
            label={channel.label}
            onPress={() => shareVia(channel, sharing)}
          />
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  wrapper: { marginBottom: METRICS.SPACING_32 },
  title: { paddingHorizontal: METRICS.SPACING_24 },
});
