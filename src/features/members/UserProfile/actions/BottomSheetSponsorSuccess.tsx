import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { User } from '@/core/member/User';
import { navigateToContactWebviewAction } from '@/navigation/destinations/messaging';
import { HighFivePeopleDrawing } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, FONTS } from '@/theme/tokens';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { RichText } from '@/ui/text/RichText';
import type { TagProps } from '@/ui/text/tags';
import { sponsorSuccessT as t } from '../texts';

const Name = (props: TagProps) => <Text {...props} style={styles.name} />;
const NAME_STANDS_OUT = { parser: { strong: Name } };

interface Props {
  isVisible: boolean;
  onClose(): void;
  user: Partial<User>;
}

export function BottomSheetSponsorSuccess({ user: { fullName = '', firstName = '', vanity = '' }, ...sheet }: Props) {
  const dispatch = useDispatch();
  return (
    <NoticeSheet
      {...sheet}
      aria-label={t('title', { fullName })}
      picture={<HighFivePeopleDrawing />}
      buttons={[
        {
          text: t('sendMessageButton', { firstName }),
          onPress() {
            sheet.onClose();
            dispatch(navigateToContactWebviewAction({ firstName, vanity }));
          },
        },
        { text: t('goToProfileButton', { firstName }), type: 'secondary', onPress: () => sheet.onClose() },
      ]}
    >
      <RichText
        role="heading"
        size={32}
        fontFamily={FONTS.QUINCY_CF}
        fontWeight={600}
        options={NAME_STANDS_OUT}
        style={[styles.text, styles.title]}
      >
        {t('title', { fullName })}
      </RichText>
      <Text style={styles.text}>{t('body')}</Text>
    </NoticeSheet>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  title: { lineHeight: 38 },
  name: { color: COLORS.BRAND },
});
