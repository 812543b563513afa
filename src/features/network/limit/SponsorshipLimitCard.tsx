import { StyleSheet, View } from 'react-native';
import {
  CautionSign,
  FiveSixthsGauge,
  FullGauge,
  OneSixthsGauge,
  TreeSixthsGauge,
} from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { useModal } from '@/ui/sheet/useModal';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { ClickableText } from '@/ui/text/ClickableText';
import { RichText } from '@/ui/text/RichText';
import { B, type TagProps } from '@/ui/text/tags';
import { ExplanationsModal } from './ExplanationsModal';
import type { SponsorshipLimitCount } from './SponsorshipLimitCountSlice';
import { t } from './texts';

const EXCEEDED_MARGIN = 3;
const PICTURE_SIZE = 80;

const NEUTRAL_COLORS = { borderColor: COLORS.PAPER_3, backgroundColor: COLORS.PAPER_3 };
const WARNING_COLORS = { borderColor: COLORS.WARNING, backgroundColor: COLORS.WARNING_LIGHT };
const ERROR_COLORS = { borderColor: COLORS.ERROR, backgroundColor: COLORS.ERROR_LIGHT };

const LOOKS = {
  ZERO: { colors: NEUTRAL_COLORS, Picture: OneSixthsGauge, words: 'lower' },
  LOWER: { colors: NEUTRAL_COLORS, Picture: TreeSixthsGauge, words: 'lower' },
  EQUAL: { colors: WARNING_COLORS, Picture: FiveSixthsGauge, words: 'equal' },
  HIGHER: { colors: ERROR_COLORS, Picture: FullGauge, words: 'higher' },
  EXCEEDED: { colors: ERROR_COLORS, Picture: CautionSign, words: 'exceeded' },
} as const;

type CountStatus = keyof typeof LOOKS;

function countStatusOf({ count, limit }: SponsorshipLimitCount): CountStatus {
  if (count === 0) return 'ZERO';
  if (count === limit) return 'EQUAL';
  if (count >= limit + EXCEEDED_MARGIN) return 'EXCEEDED';
  return count > limit ? 'HIGHER' : 'LOWER';
}

const MARKUP = { parser: { b: B, color: (props: TagProps) => <B {...props} style={styles.alarming} /> } };

function Figures({ count, limit }: SponsorshipLimitCount) {
  const { Picture, words } = LOOKS[countStatusOf({ count, limit })];
  const values = { count, limit, rest: limit - count };
  return (
    <>
      <Picture size={PICTURE_SIZE} />
      <Tag isSmall tagTheme={TAG_THEMES.NEW} />
      <Text role="heading" fontWeight={600} style={styles.title}>
        {t(`title.${words}`, values)}
      </Text>
      <RichText size="small" options={MARKUP} style={styles.content}>
        {t(`content.${words}`, values)}
      </RichText>
    </>
  );
}

const Placeholder = () => (
  <>
    <Skeleton>
      <Bone width={PICTURE_SIZE} height={PICTURE_SIZE} color={COLORS.PAPER_4} />
    </Skeleton>
    <Tag isSmall tagTheme={TAG_THEMES.NEW} />
    <Skeleton aria-hidden style={styles.bars}>
      <Bone width="90%" color={COLORS.PAPER_4} style={styles.bar} />
      <Bone width="60%" color={COLORS.PAPER_4} style={[styles.bar, styles.lastTitleBar]} />
      <Bone height={12} color={COLORS.PAPER_4} style={styles.bar} />
      <Bone height={12} color={COLORS.PAPER_4} style={styles.bar} />
      <Bone width="70%" height={12} color={COLORS.PAPER_4} style={styles.bar} />
    </Skeleton>
  </>
);

/** Where the member stands with the month's limit of newcomers. Figures that are held stay while they reload. */
export function SponsorshipLimitCard({
  count,
  limit,
  isLoading = false,
}: Partial<SponsorshipLimitCount> & { isLoading?: boolean }) {
  const { isVisible, open, handleClose } = useModal();
  const figures = count === undefined || limit === undefined ? undefined : { count, limit };
  if (!figures && !isLoading) return null;

  return (
    <View
      testID="sponsorship_limit"
      style={[styles.card, figures ? LOOKS[countStatusOf(figures)].colors : NEUTRAL_COLORS]}
    >
      {figures ? <Figures {...figures} /> : <Placeholder />}
      <ClickableText size="small" fontWeight={600} style={styles.link} onPress={open}>
        {t('cta')}
      </ClickableText>
      <ExplanationsModal isVisible={isVisible} onClose={handleClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: METRICS.SPACING_8,
    paddingTop: METRICS.SPACING_16,
    paddingBottom: METRICS.SPACING_8,
    paddingHorizontal: METRICS.SPACING_16,
    borderWidth: 1,
    borderRadius: 8,
  },
  title: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  content: { lineHeight: 20, textAlign: 'center', color: COLORS.BLACK },
  alarming: { color: COLORS.ERROR },
  link: { paddingVertical: METRICS.SPACING_8, lineHeight: 20, textAlign: 'center', color: COLORS.BRAND },
  bars: { alignSelf: 'stretch', alignItems: 'center' },
  bar: { marginVertical: METRICS.SPACING_4 },
  lastTitleBar: { marginBottom: METRICS.SPACING_12 },
});
