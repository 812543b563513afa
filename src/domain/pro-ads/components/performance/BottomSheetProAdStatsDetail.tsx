/*
 * Gathers what is known about one ad in a sheet: a short preview, the number of views, a chart of
 * visits, the boost banner and the contacts. The figures come from one hook by the ad's id and go
 * down to the blocks, which tell the parent about presses. The sheet's scrolling is a state kept
 * here because the chart has to switch it from below.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { AppImage } from '@/ui/image/AppImage';
import { BottomSheetBody } from '@/ui/sheet/BottomSheetBody';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { useAdFigures } from '../../hooks/useAdFigures';
import { useHasBoosters } from '../../hooks/useHasBoosters';
import { isOnline } from '../../model/boostRules';
import { InlineFailure } from '../InlineFailure';
import { ProStatBlock } from '../stats/ProStatBlock';
import { BoosterBanner } from './BoosterBanner';
import { ContactsList } from './ContactsList';
import { StatsGraph } from './StatsGraph';
import { previewT, t } from './texts';

interface Props {
  classified: Classified;
  isVisible: boolean;
  onClose(): void;
  /** These two also close the sheet. */
  onBoost(): void;
  onNavigateToClassifiedDetail(): void;
  /** For statistics that were refused. */
  onRetry(): void;
}

/** How one ad is doing: its visitors, its push-ups and its contacts. */
export function BottomSheetProAdStatsDetail(props: Props) {
  const { classified, isVisible, onClose, onBoost, onNavigateToClassifiedDetail, onRetry } = props;
  const dispatch = useDispatch();
  const { stats, hasFailed, boostHistory } = useAdFigures(classified.uuid);
  // Unlike the list of actions, this leaves out whether the ad is already boosted: the banner
  // still shows then, to say why there is a wait.
  const canBoost = useHasBoosters() && isOnline(classified);
  // Handed to the chart, which can stop the sheet from scrolling under a finger that moves along
  // it.
  const [isScrollEnabled, setIsScrollEnabled] = useState(true);

  // Use this and not `onClose` alone. The state outlives a closing if the component stays mounted,
  // and the next opening would then find a sheet that doesn't scroll.
  function close() {
    // A sheet may go while a finger is still on its chart.
    setIsScrollEnabled(true);
    onClose();
  }

  // The sheet closes first, so that it doesn't stay over the conversation.
  function goToConversation(id: string) {
    close();
    dispatch(navigateToConversation(id));
  }

  // A failure replaces the chart with a retry line and hides the contacts, as an empty list would
  // wrongly say that nobody wrote. The banner stays, since it needs the boost history and not the
  // statistics. A visit count of 0 or none shows no block, and the `!!` keeps a bare 0 from being
  // rendered outside a text.
  return (
    <BottomSheetModal isVisible={isVisible} onClose={close} isScrollEnabled={isScrollEnabled} aria-label={t('title')}>
      <BottomSheetBody style={styles.body}>
        <Text role="heading" size="h4" fontWeight={600} style={styles.title}>
          {t('title')}
        </Text>
        <ClassifiedInlinePreview classified={classified} onPress={onNavigateToClassifiedDetail} />
        {!!stats?.visitCount && <ProStatBlock label={t('views')} value={stats.visitCount} />}
        {hasFailed ? (
          <InlineFailure onRetry={onRetry} />
        ) : (
          <StatsGraph visitsHistory={stats?.visitHistoryInLast90Days} setIsModalScrollEnabled={setIsScrollEnabled} />
        )}
        {canBoost && <BoosterBanner boostAction={onBoost} boostHistory={boostHistory} />}
        {!hasFailed && <ContactsList stats={stats} goToConversation={goToConversation} />}
      </BottomSheetBody>
    </BottomSheetModal>
  );
}

/**
 * The link alone can be pressed, not the picture or the title; `hitSlop` widens its touch area
 * beyond its one line of text.
 */
function ClassifiedInlinePreview({ classified, onPress }: { classified: Classified; onPress(): void }) {
  return (
    <View style={styles.preview}>
      <AppImage source={{ uri: classified.imageUrl }} style={styles.picture} />
      <View style={styles.names}>
        <Text fontWeight={600} numberOfLines={2} style={styles.name}>
          {classified.title}
        </Text>
        <RipplePressable role="link" hitSlop={METRICS.SPACING_12} onPress={() => onPress()}>
          <Text fontWeight={600} style={styles.link}>
            {previewT('link')}
          </Text>
        </RipplePressable>
      </View>
    </View>
  );
}

/**
 * In `names`, `flex-start` keeps the link as wide as its words, where the default would stretch it
 * across the row. The grey behind `picture` shows until the image is drawn.
 */
const styles = StyleSheet.create({
  body: { gap: METRICS.SPACING_24 },
  title: { lineHeight: 30, color: COLORS.BLACK },
  preview: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12 },
  picture: { width: METRICS.GRID_48, height: METRICS.GRID_48, borderRadius: 4, backgroundColor: COLORS.GREY_1 },
  names: { flex: 1, alignItems: 'flex-start' },
  name: { lineHeight: 22, color: COLORS.BLACK },
  link: { lineHeight: 22, color: COLORS.BRAND },
});
