import { StyleSheet, View } from 'react-native';
import { URLS } from '@/links/addresses/URLS';
import { openOrTell } from '@/links/outside/openOrTell';
import { ApplauseDrawing } from '@/theme/illustrations/illustrations';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { BulletList } from '@/ui/row/BulletList';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { ClickableText } from '@/ui/text/ClickableText';
import { secureBookingActivatedT as t } from './texts';

const POINTS = ['list1', 'list2', 'list3'] as const;

/** Tells a host that their rental will be online again with online booking. */
export function BottomSheetSecureBookingActivated({ isVisible, onClose }: { isVisible: boolean; onClose(): void }) {
  function readArticle() {
    onClose();
    void openOrTell(URLS.BLOG_BOOKING);
  }

  return (
    <NoticeSheet
      isVisible={isVisible}
      onClose={onClose}
      picture={
        <View style={styles.picture}>
          <ApplauseDrawing size={80} />
          <View>
            <Tag tagTheme={TAG_THEMES.NEW} />
          </View>
        </View>
      }
      title={t('title')}
    >
      <BulletList isRich items={POINTS.map((key) => ({ key, text: t(key) }))} />
      <FullWidthButton text={t('validate')} onPress={onClose} />
      <ClickableText fontWeight={600} onPress={readArticle} style={styles.link}>
        {t('howItWorks')}
      </ClickableText>
    </NoticeSheet>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', gap: METRICS.SPACING_16 },
  link: { textAlign: 'center', color: COLORS.BRAND },
});
