import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { TenantFeeStep } from '@/core/classified/TenantFeeStep';
import { ImagesCarousel } from '@/domain/classified-sections/components/ImagesCarousel';
import { queryOf, singleValueOf } from '@/links/addresses/query';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { NavigationActions } from '@/navigation/actions';
import { navigateToHomeClassifiedsList } from '@/navigation/destinations/classifieds';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import { navigateToImagesBoardScreenAction } from '@/navigation/destinations/pictures';
import { IconContract } from '@/theme/icons/icons';
import { IconLogoTextOneLine } from '@/theme/icons/oblongIcons';
import { HeartBox, HighFiveAnimation } from '@/theme/illustrations/animations';
import { MAX_TIGHT_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, FONTS, IS_NARROW, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { FocusedStatusBar } from '@/ui/header/FocusedStatusBar';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { Column } from '@/ui/layout/Column';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { Row } from '@/ui/layout/Row';
import { Screen } from '@/ui/screen/Screen';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { CustomWebview } from '@/webview/CustomWebview';
import { useWebPageEnds } from '@/webview/useWebPageEnds';
import { OwnerSection } from '../components/OwnerSection';
import { StepHeader } from './StepHeader';
import type { StepProps } from './steps';
import { t } from './texts';

const START_MS = 5000;

export function StartScreen({ tracking, goToNextStep }: StepProps) {
  useTrackShown('ltr - tenant animation loader page view', tracking);
  useTimeout(() => goToNextStep(), START_MS);

  return (
    <View style={styles.paper}>
      <FocusedStatusBar barStyle="dark-content" />
      <View style={[styles.column, styles.middle]}>
        <HeartBox />
        <Text role="heading" size="h1" fontWeight={700} fontFamily={FONTS.QUINCY_CF} style={styles.centred}>
          {t('steps.start.title')}
        </Text>
        <IconLogoTextOneLine color={COLORS.BRAND} />
      </View>
    </View>
  );
}

export function YourHomeScreen({ classified = {}, tracking, goToNextStep }: StepProps) {
  const dispatch = useDispatch();
  const { uuid = '', title, photos = [], owner } = classified;
  useTrackShown('ltr - tenant accomodation page view', { ...tracking, ad_id: uuid });

  return (
    <StepFrame footer={<FullWidthButton size="medium" text={t('buttons.valid')} onPress={() => goToNextStep()} />}>
      <ScrollView>
        <View style={styles.column}>
          <Text role="heading" size="h4" fontWeight={700} style={styles.centred}>
            {t('steps.yourHome.title')}
          </Text>
          <StepHeader current={TenantFeeStep.YOUR_HOME} />
        </View>
        <ImagesCarousel
          images={photos}
          hasBoard
          isShaded={false}
          onNavigateToImagesBoard={() => dispatch(navigateToImagesBoardScreenAction({ images: photos }))}
        />
        <View style={styles.column}>
          <Column align="flex-start" gap={METRICS.SPACING_12}>
            <Text
              role="heading"
              size={IS_NARROW ? 'h2' : 'h1'}
              fontWeight={700}
              maxFontSizeMultiplier={MAX_TIGHT_FONT_SCALE}
              style={styles.text}
            >
              {t('steps.yourHome.classified.title')}
            </Text>
            <Tag tagTheme={TAG_THEMES.TENANT_PACK_EXCLUSIVITY} />
            <Text size="h4" fontWeight={700} style={styles.text}>
              {title}
            </Text>
          </Column>
          {owner && <OwnerSection title={t('steps.yourHome.classified.landlord')} owner={owner} hidesReviews />}
          <Column gap={METRICS.SPACING_8}>
            <ContractLine text={t('steps.yourHome.classified.exclusivity.title')} />
            <Text style={[styles.text, styles.paragraph]}>
              {t('steps.yourHome.classified.exclusivity.description')}
            </Text>
          </Column>
        </View>
      </ScrollView>
    </StepFrame>
  );
}

export function PaymentScreen({ classified, tenantFeeId = '', goToNextStep }: StepProps) {
  const webPageEnds = useWebPageEnds([
    {
      on: 'next__ui__tenant_fee_payment_success',
      when: 'loaded',
      act: (url) => goToNextStep(singleValueOf(queryOf(url), 'conversationId')),
    },
  ]);
  // The bar is always there: a page that refuses the payment looks like any other, and has no way out of its own.
  return (
    <Screen header="bar" scrolls={false}>
      <CustomWebview {...webPageEnds} initialUrl={WEBVIEWS.TENANT_FEE_PAYMENT(classified?.uuid ?? '', tenantFeeId)} />
    </Screen>
  );
}

export function SuccessScreen({ isLandlord, conversationId, tracking }: StepProps) {
  const dispatch = useDispatch();
  const textSuffix = isLandlord ? '_landlord' : '';
  useTrackShown(
    isLandlord ? 'ltr - landlord paiement success page view' : 'ltr - tenant paiement success page view',
    tracking,
  );

  function openConversation() {
    if (!conversationId) return;
    // It would stay below a conversation that had led here.
    dispatch(NavigationActions.back());
    dispatch(navigateToConversation(conversationId));
  }

  return (
    <StepFrame
      footer={
        <>
          <FullWidthButton text={t('buttons.conversation')} onPress={openConversation} />
          <FullWidthButton
            type="secondary"
            text={t('buttons.home')}
            onPress={() => dispatch(navigateToHomeClassifiedsList())}
          />
        </>
      }
    >
      <ScrollView contentContainerStyle={[styles.column, styles.middle]}>
        <HighFiveAnimation />
        <Text role="heading" size="h4" fontWeight={700} style={styles.centred}>
          {t(`steps.success.title${textSuffix}`)}
        </Text>
        <Column align="center" gap={METRICS.SPACING_8}>
          <ContractLine text={t(`steps.success.contract${textSuffix}`)} />
          <Text style={[styles.centred, styles.paragraph]}>{t(`steps.success.notice${textSuffix}`)}</Text>
        </Column>
      </ScrollView>
    </StepFrame>
  );
}

/** These steps have no header to keep them clear of the status bar. */
function StepFrame({ footer, children }: { footer: ReactNode; children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <ScreenFrame footer={footer}>
      <View style={{ flex: 1, marginTop: top }}>{children}</View>
    </ScreenFrame>
  );
}

function ContractLine({ text }: { text: string }) {
  return (
    <Row align="center" gap={METRICS.SPACING_12}>
      <IconContract />
      <Text fontWeight={700} style={[styles.text, styles.paragraph]}>
        {text}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  paper: { flex: 1, backgroundColor: COLORS.PAPER_3 },
  column: { ...PAGE_COLUMN, gap: METRICS.SPACING_24, padding: METRICS.SPACING_24 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1, color: COLORS.BLACK },
  centred: { textAlign: 'center', color: COLORS.BLACK },
  paragraph: { lineHeight: 24 },
});
