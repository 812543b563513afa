import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { PersonLine } from '@/domain/tenancy/components/PersonLine';
import type { TenantPerson } from '@/domain/tenancy/model/TenantPerson';
import { TENANT_RELATION } from '@/domain/tenancy/model/TenantProfile';
import { TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { SelectButtonRadioGroup } from '@/forms/choice/SelectButtonGroups';
import { IconCross, IconPlus } from '@/theme/icons/icons';
import { IconMibbleTrio } from '@/theme/illustrations/illustrations';
import { ROOM_FOR_TAILS, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useOnMountTrackingEvent } from '@/tracking/useOnMountTrackingEvent';
import { InfoCard } from '@/ui/card/InfoCard';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { useSheets } from '@/ui/sheet/useSheets';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { OptionalTag } from '../../components/Labelled';
import { TenantFileDraftSelectors, TenantFileDraftSlice } from '../draft/TenantFileDraftSlice';
import { DraftPersonLine, LINE_PICTURE_SIZE, lastNameFirst } from '../DraftPersonLine';
import { StepPage } from '../StepPage';
import { t } from '../texts';
import { BottomSheetTenantSelection } from './BottomSheetTenantSelection';

const { tenantAdded, removed } = TenantFileDraftSlice.actions;
const TEXT_PREFIX = 'steps.tenant_list';

/** Who would live in the home, and what they are to each other. */
export function TenantListScreen() {
  const dispatch = useDispatch();
  const profileMemberId = useTypedSelector(CurrentUserSelectors.userUuid) ?? '';
  const tenants = useTypedSelector(TenantFileDraftSelectors.tenantsList);
  const relation = useTypedSelector(TenantFileDraftSelectors.tenantsRelation);
  const sheets = useSheets<'selection' | 'removal'>();
  const [keyToRemove, setKeyToRemove] = useState<string>();

  useOnMountTrackingEvent('tenant profile - onboarding add information page view');
  const trackClosing = useEffectEvent(() =>
    trackQvlEvent('tenant profile - onboarding add coliver page view', relation ? { relation } : {}),
  );
  useEffect(() => () => trackClosing(), []);

  function add(person: TenantPerson) {
    trackQvlEvent('tenant profile - onboarding add coliver', { internal_qvl: !!person.memberId });
    dispatch(tenantAdded(person));
  }

  function askToRemove(key: string) {
    setKeyToRemove(key);
    sheets.open('removal');
  }

  function remove() {
    sheets.close('removal');
    setKeyToRemove(undefined);
    if (keyToRemove) dispatch(removed({ key: keyToRemove }));
  }

  const saveRelation = (tenantRelationship: TENANT_RELATION) =>
    dispatch(TenantProfileSlice.actions.updateTenantProfileRelationship({ tenantRelationship, profileMemberId }));

  const plusPicture = (
    <View style={styles.plus}>
      <IconPlus size={20} color={COLORS.BRAND} />
    </View>
  );

  return (
    <StepPage title={t(`${TEXT_PREFIX}.title`)}>
      <Column gap={METRICS.SPACING_16}>
        <Text style={styles.count}>{t(`${TEXT_PREFIX}.tenant_count`, { count: tenants.length })}</Text>
        {tenants.map(({ key, identity }) => (
          <DraftPersonLine key={key} identity={identity}>
            {identity.memberId !== profileMemberId && (
              <TrackedTouchableOpacity
                aria-label={t('accessibility.remove', { name: lastNameFirst(identity) })}
                disabled={!identity.personId}
                onPress={() => askToRemove(key)}
                style={styles.cross}
              >
                {identity.personId ? (
                  <IconCross size={16} color={COLORS.GREY_3} />
                ) : (
                  <ActivityIndicator aria-hidden color={COLORS.GREY_3} />
                )}
              </TrackedTouchableOpacity>
            )}
          </DraftPersonLine>
        ))}
        <TrackedTouchableOpacity onPress={() => sheets.open('selection')}>
          <PersonLine picture={plusPicture} name={t(`${TEXT_PREFIX}.add_tenant`)} color={COLORS.BRAND} />
        </TrackedTouchableOpacity>
      </Column>
      <InfoCard icon={<IconMibbleTrio size={80} />} text={t(`${TEXT_PREFIX}.info_card_text`)} />
      {tenants.length > 1 && (
        <Column gap={METRICS.SPACING_16}>
          <Row align="center" gap={METRICS.SPACING_12}>
            <Text role="heading" size={18} fontWeight={700} style={styles.subtitle}>
              {t(`${TEXT_PREFIX}.relation_title`)}
            </Text>
            <OptionalTag />
          </Row>
          <SelectButtonRadioGroup
            options={Object.values(TENANT_RELATION).map((value) => ({
              value,
              label: t(`${TEXT_PREFIX}.tenants_relation.${value}.label`),
            }))}
            value={relation}
            onSetValue={saveRelation}
            textStyle={styles.relation}
          />
        </Column>
      )}
      <BottomSheetTenantSelection {...sheets.bind('selection')} tenants={tenants} onAddTenant={add} />
      <NoticeSheet
        {...sheets.bind('removal')}
        title={t(`${TEXT_PREFIX}.remove_tenant_modal.title`)}
        text={t(`${TEXT_PREFIX}.remove_tenant_modal.description`)}
        buttons={[
          { text: t(`${TEXT_PREFIX}.remove_tenant_modal.button`), type: 'warning', onPress: remove },
          {
            text: t(`${TEXT_PREFIX}.remove_tenant_modal.return`),
            type: 'secondary',
            onPress: () => sheets.close('removal'),
          },
        ]}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  count: { color: COLORS.NEUTRAL_DARK_GRAY },
  cross: { width: METRICS.GRID_44, height: METRICS.GRID_44, alignItems: 'center', justifyContent: 'center' },
  plus: {
    width: LINE_PICTURE_SIZE,
    height: LINE_PICTURE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.BRAND,
    borderRadius: LINE_PICTURE_SIZE / 2,
  },
  subtitle: { flexShrink: 1, color: COLORS.BLACK },
  relation: { ...ROOM_FOR_TAILS, fontSize: 16, lineHeight: 18 },
});
