import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { UserHelper } from '@/core/member/UserHelper';
import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BlockUserSelectors, BlockUserSlice } from '@/domain/members/store/BlockUserSlice';
import { SupportMessageTopics } from '@/domain/support/model/SupportMessageTopics';
import { publicAddress } from '@/links/addresses/publicAddress';
import { navigateToMemberReviewWebview } from '@/navigation/destinations/reviews';
import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import { IconPlus } from '@/theme/icons/icons';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { BottomSheetActions } from '@/ui/sheet/BottomSheetActions';
import { useSheets } from '@/ui/sheet/useSheets';
import { userProfileScreenT as t } from '../texts';
import { BottomSheetImpersonate, useIsImpersonationOffered } from './BottomSheetImpersonate';

/** The rarer actions on another member, behind one button. */
export function MoreActions({ member }: { member: User }) {
  const dispatch = useDispatch();
  const sheets = useSheets<'actions' | 'impersonate'>();
  const viewer = useTypedSelector(CurrentUserSelectors.currentUser);
  const isBlocking = useTypedSelector((state) => BlockUserSelectors.status(state, member.uuid) === StatusType.PENDING);
  const isImpersonationOffered = useIsImpersonationOffered();

  const review = () => dispatch(navigateToMemberReviewWebview({ memberId: member.uuid }));
  const block = () => dispatch(BlockUserSlice.actions.requestBlockUser({ user: member }));

  function report() {
    const userUrl = publicAddress('qox_app_member_show', { vanity: member.vanity });
    const values = { fullName: viewer?.fullName ?? '', userUrl };
    dispatch(
      navigateToSupportMessageAction({
        defaultTopic: SupportMessageTopics.MEMBER_REPORTING,
        defaultMessage: t('blockUserAction.message', values),
      }),
    );
  }

  const createItem = (label: string, text: string, run: () => unknown) => ({
    label,
    text,
    action() {
      run();
      sheets.close('actions');
    },
  });
  const items = [
    createItem('USER_PROFILE_OPEN_REVIEW_WEBVIEW', t('actions.review'), review),
    createItem('USER_PROFILE_BLOCK_USER', t('actions.block'), block),
    createItem('USER_PROFILE_REPORT_USER', t('actions.report'), report),
  ];
  if (isImpersonationOffered && UserHelper.haveQvlEmail(viewer)) {
    items.push(createItem('IMPERSONATE_USER', t('impersonate'), () => sheets.open('impersonate')));
  }

  return (
    <>
      <FullWidthButton
        type="secondary"
        text={t('actions.more')}
        icon={<IconPlus />}
        label="USER_PROFILE_OPEN_MORE_ACTIONS"
        isLoading={isBlocking}
        isDisabled={isBlocking}
        onPress={() => sheets.open('actions')}
      />
      <BottomSheetActions {...sheets.bind('actions')} items={items} />
      <BottomSheetImpersonate {...sheets.bind('impersonate')} user={member} />
    </>
  );
}
