/*
 * Shows an address on one line, with a link to directions where the ad allows it. Outside iOS the
 * link opens a `geo:` address and leaves the choice of application to the system; on iOS it lists
 * the installed applications in a sheet. A failure on either path ends in the same message to the
 * member.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CategoryEnum } from '@/core/classified/CategoryEnum';
import { isIos } from '@/core/flavour';
import { isCategoryIn, RealestateAndVacationArray } from '@/domain/classified/model/categories/categoryGroups';
import { tellLinkNotOpened } from '@/links/outside/tellLinkNotOpened';
import { getItineraryApps, type ItineraryApp } from '@/platform/links/getItineraryApps';
import { systemLinks } from '@/platform/links/systemLinks';
import type { Coordinate } from '@/platform/position/Coordinate';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { AppImage } from '@/ui/image/AppImage';
import { ListItemWithRightAndLeftIcons } from '@/ui/row/ListItemWithRightAndLeftIcons';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { SectionLink } from '../SectionLink';
import { t } from './texts';

interface Props extends Partial<Coordinate> {
  address?: string;
  category?: CategoryEnum;
  /**
   * On unless set to false; even then, homes and holiday categories get no directions.
   */
  enableOpenInApp?: boolean;
}

/** An address and, unless it is that of a home on offer, the way there. */
export function Address({ address, latitude, longitude, category, enableOpenInApp = true }: Props) {
  // Without an address there are no directions either, even if the coordinates are known.
  if (!address) return null;
  const hasItinerary = enableOpenInApp && !isCategoryIn(RealestateAndVacationArray, category);
  return (
    <View style={styles.block}>
      <Text numberOfLines={1} style={styles.address}>
        {address}
      </Text>
      {hasItinerary && !!latitude && !!longitude && (
        <Itinerary title={address} latitude={latitude} longitude={longitude} />
      )}
    </View>
  );
}

/** Android has a chooser of its own; on an iPhone we draw one. */
function Itinerary({ title, latitude, longitude }: Coordinate & { title: string }) {
  const [apps, setApps] = useState<ItineraryApp[]>([]);
  const [isChoosing, setIsChoosing] = useState(false);
  const close = () => setIsChoosing(false);

  // Its promise must be caught by the caller, as the link below does.
  async function start() {
    // The point goes in the query: latitude 44.8 and longitude -0.6 give `geo:0,0?q=44.8,-0.6`.
    if (!isIos()) return systemLinks.open(`geo:0,0?q=${latitude},${longitude}`);

    const installed = await getItineraryApps({ latitude, longitude, title });
    // Throwing sends an empty list to the caller's catch, so the member gets a message instead of
    // a sheet without rows.
    if (!installed.length) throw new Error('No itinerary application is installed');
    setApps(installed);
    setIsChoosing(true);
  }

  // The sheet is told to close before the application opens, so it is not left open when the
  // member comes back or when opening fails.
  function pick(app: ItineraryApp) {
    close();
    app.open().catch(tellLinkNotOpened);
  }

  return (
    <>
      <SectionLink
        text={t('itinerary')}
        label={TOUCH.OPEN_ADDRESS_ROW}
        onPress={() => start().catch(tellLinkNotOpened)}
      />
      <NoticeSheet
        isVisible={isChoosing}
        onClose={close}
        title={t('dialogTitle')}
        text={t('dialogMessage')}
        buttons={[{ type: 'secondary', text: t('cancelText'), onPress: close }]}
      >
        <View style={styles.apps}>
          {apps.map((app) => (
            <ListItemWithRightAndLeftIcons
              key={app.name}
              icon={<AppImage source={app.icon} style={styles.logo} />}
              title={app.name}
              onPress={() => pick(app)}
            />
          ))}
        </View>
      </NoticeSheet>
    </>
  );
}

const styles = StyleSheet.create({
  block: { gap: METRICS.SPACING_4 },
  address: { lineHeight: 24, color: COLORS.BLACK },
  // The rows bring their own margins.
  apps: { marginHorizontal: -METRICS.SPACING_24 },
  logo: { width: METRICS.GRID_32, height: METRICS.GRID_32, borderRadius: 8 },
});
