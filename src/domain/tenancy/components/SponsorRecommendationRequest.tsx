/*
 * Lets a tenant ask relatives for a recommendation, with a list to choose from and a modal that
 * holds the letter. A press on a row stores the choice and opens the form; sending dispatches a
 * request, and its success closes the form and asks for the tenant's file again. The mark on a row
 * follows from that file and is not set by hand. A failure does not close the form, so the letter
 * can be sent again. The same content serves a page or a bottom sheet.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import type { User } from '@/core/member/User';
import { storeAccess, type RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { IconRocket } from '@/theme/icons/icons';
import { METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { RENT } from '../model/RENT';
import { TenantProfileSelectors, TenantProfileSlice } from '../store/TenantProfileSlice';
import { RELATIVE_ROW_HEIGHT, RelativePicker } from './RelativePicker';
import { RequestMessageForm } from './RequestMessageForm';
import { t } from './texts';
import { useOwnTenantFile } from './useOwnTenantFile';
import { useRelatives } from './useRelatives';

const { requestTenantProfile, postRecommendationRequest, postRecommendationRequestSuccess } =
  TenantProfileSlice.actions;

/** For tracking only. */
type Source = 'messagerie' | 'tenant_profile';

/**
 * Three rows of the picker's own height, so that little moves when the real list takes their
 * place.
 */
const RowsLoading = () => (
  <Skeleton style={styles.skeleton}>
    {[0, 1, 2].map((row) => (
      <Row key={row} align="center" gap={METRICS.SPACING_12} style={styles.bones}>
        <Bone width={50} height={50} radius={25} />
        <Column gap={METRICS.SPACING_4} style={styles.names}>
          <Bone width={125} height={20} />
          <Bone width={125} height={20} />
        </Column>
        <Bone width={100} height={40} radius={20} />
      </Row>
    ))}
  </Skeleton>
);

/** The tenant's sponsees and sponsors, each of whom can be asked once for a recommendation. It fills its parent. */
export function SponsorRecommendationRequest({ source, isInSheet }: { source: Source; isInSheet?: boolean }) {
  const dispatch = useDispatch();
  const relatives = useRelatives();
  const { memberToId, file, isLoading } = useOwnTenantFile();
  // The choice outlives the form, which still shows it on its way down.
  const [choice, setChoice] = useState<{ member: User; index: number }>();
  // Separate from the choice, so that closing lowers the sheet without emptying the form inside
  // it.
  const [isWriting, setWriting] = useState(false);
  const close = () => setWriting(false);
  // A plain function of the state because it is used twice: by the hook that draws the button, and
  // by send on the store itself. The status is kept by member, so a request still pending for one
  // does not block a letter to another.
  const selectIsSending = (state: RootState) =>
    TenantProfileSelectors.postRecommendationRequestStatus(state, choice?.member.uuid) === 'PENDING';
  const isSending = useTypedSelector(selectIsSending);

  // useOwnTenantFile only reads, so the file has to be requested here. Nothing is asked until the
  // member's id is known, and a change of member asks again.
  useLayoutEffect(() => {
    if (memberToId) dispatch(requestTenantProfile({ memberToId }));
  }, [dispatch, memberToId]);

  // Each passage between list and form counts as a view: opening the page tracks the list, a press
  // on a row tracks the form, and closing the form tracks the list once more.
  useEffect(() => {
    if (isWriting) trackQvlEvent('messaging - form requesting a recommendation to referees modal viewed', RENT);
    else trackQvlEvent('messaging - requesting a recommendation referees list modal viewed', { ...RENT, source });
  }, [isWriting, source]);

  useActionObserver(postRecommendationRequestSuccess, ({ payload }) => {
    // The tenant may have gone on to write to someone else.
    if (payload.memberTo === choice?.member.uuid) close();
    // Done whoever the letter was for, since a row gets its mark only from the file.
    dispatch(requestTenantProfile({ memberToId }));
  });

  // Reads the store directly because isSending dates from the last render. If two presses pass the
  // rules together, the first makes the status PENDING and the second stops here. A member without
  // a uuid cannot be asked, and nothing is sent.
  function send(member: User, message: string) {
    // Rules are checked asynchronously: two quick presses both pass them before the button is disabled.
    if (!member.uuid || selectIsSending(storeAccess.getState())) return;
    trackQvlEvent('messaging - requesting a recommendation to referees sent', RENT);
    dispatch(postRecommendationRequest({ memberTo: member.uuid, message }));
  }

  // Someone counts as asked if a request went to them or if they have already given a
  // recommendation, even one without a request. A file not yet held gives an empty list. Entries
  // without a member give undefined, which isPicked guards against by requiring a uuid first.
  const askedMemberIds = [
    ...(file?.recommendationRequests ?? []).map(({ memberTo }) => memberTo?.id),
    ...(file?.recommendations ?? []).map(({ memberFrom }) => memberFrom?.id),
  ];

  // While the file is asked for again the skeleton replaces the list, which then opens anew.
  // Taking one from the chosen index brings it back with the row before the choice on top: index 5
  // gives 4, while 0 gives -1, which the picker treats as the top.
  return (
    <>
      <RelativePicker
        relatives={relatives}
        picture={<IconRocket />}
        title={t('title')}
        subtitle={t('subtitle')}
        searchPlaceholder={t('searchPlaceholder')}
        placeholder={(relatives.isLoading || isLoading) && <RowsLoading />}
        isInSheet={isInSheet}
        firstRow={choice && choice.index - 1}
        pickText={t('buttons.request')}
        pickLabel={(name) => t('accessibility.request', { name })}
        pickedText={t('alreadySentRequest')}
        isPicked={({ uuid }) => !!uuid && askedMemberIds.includes(uuid)}
        onPick={(member, index) => {
          setChoice({ member, index });
          setWriting(true);
        }}
      />
      {choice && (
        <BottomSheetModal
          isVisible={isWriting}
          onClose={close}
          aria-label={t('title_user', { firstName: choice.member.firstName ?? '' })}
        >
          <RequestMessageForm
            member={choice.member}
            isSending={isSending}
            onSend={(message) => send(choice.member, message)}
            onCancel={close}
          />
        </BottomSheetModal>
      )}
    </>
  );
}

interface SheetProps {
  isVisible: boolean;
  onClose(): void;
  source: Source;
}

/**
 * Visibility and closing go to the sheet, the source to the content, which is told to scroll the
 * way a sheet needs. The sheet's label is the same title that heads the list.
 */
export function BottomSheetSponsorRecommendationRequest({ source, ...sheet }: SheetProps) {
  return (
    <BottomSheet {...sheet} aria-label={t('title')}>
      <SponsorRecommendationRequest source={source} isInSheet />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  skeleton: { paddingHorizontal: METRICS.SPACING_24 },
  bones: { height: RELATIVE_ROW_HEIGHT },
  names: { flex: 1, overflow: 'hidden' },
});
