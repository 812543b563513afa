import { StyleSheet, View } from 'react-native';
import { IconCameraOutlined, IconChecked, IconDelete } from '@/theme/icons/icons';
import { profilePicHowTo } from '@/theme/illustrations/pictures';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { AppImage } from '@/ui/image/AppImage';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { AdCreationModal } from '@/ui/sheet/AdCreationModal';
import { RichText } from '@/ui/text/RichText';
import { t } from './texts';

const RULES = ['face', 'alone', 'sharp'] as const;

function Example({ rule, verdict }: { rule: (typeof RULES)[number]; verdict: 'right' | 'wrong' }) {
  return (
    <View style={styles.example}>
      <AppImage source={profilePicHowTo[`${rule}_${verdict}`]} style={styles.picture} />
      <View style={styles.disc}>
        {verdict === 'right' ? <IconChecked size={22} /> : <IconDelete size={23} color={COLORS.ERROR} />}
      </View>
    </View>
  );
}

interface Props {
  isVisible: boolean;
  onClose(): void;
  onOpenMenu(): void;
}

/** Advice on choosing a picture: a good and a bad example for each rule. */
export function HowToModal({ onOpenMenu, ...sheet }: Props) {
  const footer = (
    <View style={styles.footer}>
      <FullWidthButton
        text={t('howToModal.choosePictureButton')}
        icon={<IconCameraOutlined size={16} color={COLORS.WHITE} />}
        onPress={() => onOpenMenu()}
      />
    </View>
  );

  return (
    <AdCreationModal {...sheet} title={t('howToModal.title')} footer={footer}>
      <Column gap={METRICS.SPACING_24} style={styles.rules}>
        {RULES.map((rule) => (
          <Column key={rule} gap={METRICS.SPACING_12}>
            <Row gap={METRICS.SPACING_12}>
              <Example rule={rule} verdict="right" />
              <Example rule={rule} verdict="wrong" />
            </Row>
            <RichText style={styles.text}>{t(`howToModal.${rule}`)}</RichText>
          </Column>
        ))}
      </Column>
    </AdCreationModal>
  );
}

const styles = StyleSheet.create({
  rules: { padding: METRICS.SPACING_24, paddingTop: METRICS.SPACING_12 },
  example: { flex: 1 },
  picture: { width: '100%', aspectRatio: 1, borderRadius: 12 },
  disc: {
    position: 'absolute',
    top: METRICS.SPACING_8,
    left: METRICS.SPACING_8,
    width: METRICS.GRID_24,
    height: METRICS.GRID_24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: METRICS.GRID_12,
    backgroundColor: COLORS.WHITE,
  },
  text: { lineHeight: 24, color: COLORS.BLACK },
  footer: { paddingVertical: METRICS.SPACING_16, paddingHorizontal: METRICS.SPACING_24 },
});
