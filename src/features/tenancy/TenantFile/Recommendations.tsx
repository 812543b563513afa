import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { nameT } from '@/domain/members/model/texts';
import { nameOf, PersonLine } from '@/domain/tenancy/components/PersonLine';
import type { Recommendation } from '@/domain/tenancy/model/TenantProfile';
import { TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { IconEyeClosedOutline, IconPlus } from '@/theme/icons/icons';
import { ConversationThreePeople, FoxDigging, IconMibbleHeart } from '@/theme/illustrations/illustrations';
import { MAX_TITLE_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, IS_NARROW, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Card } from '@/ui/card/Card';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { ShowMoreText } from '@/ui/text/ShowMoreText';
import { t } from './texts';

interface FileOwnerProps {
  /** Whose file it is. */
  memberId: string;
  isMyProfile: boolean;
}

interface Props extends FileOwnerProps {
  recommendations?: Recommendation[];
  onRequest(): void;
}

export function Recommendations({ recommendations = [], onRequest, ...fileOwner }: Props) {
  const { isMyProfile } = fileOwner;
  const isEmpty = !recommendations.length;

  return (
    <Column gap={METRICS.SPACING_16}>
      <View>
        <Row align="center" gap={METRICS.SPACING_8}>
          <Text
            role="heading"
            size={22}
            fontWeight={700}
            maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
            style={styles.title}
          >
            {t('title')}
          </Text>
          <IconMibbleHeart size={IS_NARROW ? 32 : 40} />
        </Row>
        <Text size={14} style={styles.note}>
          {t('recommendations_subtitle')}
        </Text>
      </View>
      {recommendations.map((recommendation) => (
        <RecommendationCard key={recommendation.id} {...fileOwner} recommendation={recommendation} />
      ))}
      {isEmpty && (
        <Column align="center" gap={METRICS.SPACING_12}>
          {isMyProfile ? <ConversationThreePeople /> : <FoxDigging />}
          <Text size={18} fontWeight={600} style={[styles.title, styles.centred]}>
            {t(isMyProfile ? 'emptyState.title' : 'emptyState.publicTitle')}
          </Text>
          {isMyProfile && (
            <Text size={14} style={[styles.note, styles.centred]}>
              {t('emptyState.description')}
            </Text>
          )}
        </Column>
      )}
      {isMyProfile && (
        <FullWidthButton
          type={isEmpty ? 'primary' : 'secondary'}
          icon={!isEmpty && <IconPlus size={16} color={COLORS.BLACK} />}
          text={t(isEmpty ? 'emptyState.button' : 'requestRecommendationButton')}
          onPress={onRequest}
        />
      )}
    </Column>
  );
}

function RecommendationCard({
  recommendation,
  memberId,
  isMyProfile,
}: FileOwnerProps & { recommendation: Recommendation }) {
  const dispatch = useDispatch();
  const { id: recommendationId, memberFrom, content, hiddenAt } = recommendation;
  const color = hiddenAt ? COLORS.GREY_3 : COLORS.BLACK;
  const name = nameOf(memberFrom) || nameT('former');
  const toggleText = t(hiddenAt ? 'recommendations.show' : 'recommendations.hide');
  const toggle = () =>
    dispatch(
      TenantProfileSlice.actions.changeRecommendationVisibility({ recommendationId, memberId, isHidden: !hiddenAt }),
    );

  const closedEye = (
    <View style={styles.disc}>
      <IconEyeClosedOutline size={16} color={COLORS.GREY_3} />
    </View>
  );

  return (
    <Card hasShadow hasBorderRadius style={styles.card}>
      <PersonLine person={memberFrom} name={name} color={color} picture={hiddenAt ? closedEye : undefined}>
        {isMyProfile && (
          <Button
            type="secondary"
            size="small"
            text={toggleText}
            aria-label={`${toggleText}, ${name}`}
            textColor={COLORS.BRAND}
            style={styles.flush}
            buttonStyle={styles.bare}
            onPress={toggle}
          />
        )}
      </PersonLine>
      <ShowMoreText numberOfLines={5} showMoreTouchableText={t('read_more')} style={[styles.content, { color }]}>
        {content}
      </ShowMoreText>
    </Card>
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 1, color: COLORS.BLACK },
  note: { lineHeight: 20, color: COLORS.NEUTRAL_DARK_GRAY },
  centred: { textAlign: 'center' },
  card: { gap: METRICS.SPACING_12 },
  disc: {
    width: METRICS.GRID_48,
    height: METRICS.GRID_48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: METRICS.GRID_24,
    backgroundColor: COLORS.GREY_1,
  },
  flush: { marginRight: -METRICS.SPACING_8 },
  bare: { paddingHorizontal: METRICS.SPACING_8, backgroundColor: COLORS.TRANSPARENT },
  content: { lineHeight: 24 },
});
