import { StyleSheet } from 'react-native';
import { VISIBILITY_PRO_SEARCH_ENUM } from '@/domain/members/model/pro/ProProfile';
import { ToggleSwitch } from '@/forms/choice/ToggleSwitch';
import { InputMessage } from '@/forms/text/InputMessage';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Accordion } from '@/ui/carousel/Accordion';
import { ProField } from '../form/profileFields';
import { t } from './texts';

/** The directory's switch, and why to turn it on. A light profile would gain reviews too. */
export function VisibilityProSearchField({ isLight }: { isLight: boolean }) {
  const texts = isLight ? 'searchVisibilityLightProfile' : 'searchVisibility';
  return (
    <>
      <ProField name="visibilityProSearch">
        {({ value, onChange, errorText }) => (
          <>
            <ToggleSwitch
              label={t(`${texts}.label`)}
              labelNumberOfLines={4}
              value={value === true || value === VISIBILITY_PRO_SEARCH_ENUM.VISIBLE}
              onToggle={onChange}
            />
            <InputMessage text={errorText} />
          </>
        )}
      </ProField>
      <Accordion enableAutoSizing label={t(`${texts}.title`)} contentStyle={styles.content}>
        <Text size="small" style={styles.text}>
          {t('searchVisibility.content')}
          {isLight && ` ${t('searchVisibilityLightProfile.reviews')}`}
        </Text>
      </Accordion>
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: METRICS.SPACING_12 },
  text: { lineHeight: 20, color: COLORS.BLACK },
});
