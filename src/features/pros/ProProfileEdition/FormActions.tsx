import { useWatch } from 'react-hook-form';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { NavigationActions } from '@/navigation/actions';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Button } from '@/ui/button/Button';
import { Separator } from '@/ui/layout/Separator';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { CharterField } from '../form/profileFields';
import { useProForm } from '../form/ProForm';
import { ProFormSection } from '../form/ProFormSection';
import { t } from './texts';

interface Props {
  isSaving: boolean;
  onSave(): void;
  /** Only for a profile that exists. */
  statusLink?: { isPublished: boolean; isWaiting: boolean; onPress(): void };
}

/** The end of the form: the charter, the two buttons, and the way to take the profile offline or back online. */
export function FormActions({ isSaving, onSave, statusLink }: Props) {
  const dispatch = useDispatch();
  const { control } = useProForm().form;
  const isCharterChecked = useWatch({ control, name: 'isCharterChecked' });
  const canSave = !isSaving && isCharterChecked;

  return (
    <ProFormSection>
      <CharterField onRead={() => trackQvlEvent('pro - rules viewed')} />
      <View style={styles.buttons}>
        <Button
          type="secondary"
          text={t('actions.cancel')}
          label={TOUCH.PROFIL_DETAILS_CANCEL_UPDATE}
          isDisabled={isSaving}
          onPress={() => dispatch(NavigationActions.back())}
          style={styles.half}
        />
        <Button
          type={canSave ? 'primary' : 'secondary'}
          text={t('actions.save')}
          isLoading={isSaving}
          isDisabled={!canSave}
          onPress={onSave}
          style={styles.half}
          buttonStyle={styles.narrow}
        />
      </View>
      <Separator style={styles.rule} />
      {statusLink && (
        <TrackedTouchableOpacity
          disabled={statusLink.isWaiting}
          hitSlop={METRICS.SPACING_12}
          onPress={statusLink.onPress}
          style={styles.link}
        >
          <Text fontWeight={600} style={statusLink.isPublished ? styles.deactivate : styles.reactivate}>
            {t(statusLink.isPublished ? 'actions.deactivate' : 'actions.reactivate')}
          </Text>
          {statusLink.isWaiting && <ActivityIndicator aria-hidden size="small" color={COLORS.BRAND} />}
        </TrackedTouchableOpacity>
      )}
    </ProFormSection>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: METRICS.SPACING_12 },
  half: { flex: 1 },
  // Leaves the spinner room beside the text.
  narrow: { paddingHorizontal: METRICS.SPACING_8 },
  rule: { marginVertical: 0 },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: METRICS.SPACING_8 },
  deactivate: { lineHeight: 24, color: COLORS.ERROR },
  reactivate: { lineHeight: 24, color: COLORS.BRAND },
});
