import type { Action } from '@reduxjs/toolkit';
import { useEffect, useMemo, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { parseUrl } from '@/core/parseUrl';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { TenantPackSlice } from '@/domain/tenancy/store/TenantPackSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { isQuorvelUrl } from '@/links/isQuorvelUrl';
import { NavigationActions } from '@/navigation/actions';
import { navigateToBuyTenantPackSuccessScreen } from '@/navigation/destinations/longTermRentals';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { WebPageScreen } from '@/webview/WebPageScreen';
import { WebScreenMoreMenu } from '@/webview/WebScreenMoreMenu';
import { t } from './texts';

// Not the query: a page on the way may name the success page as where to return.
const isSuccessPage = (url: string) =>
  isQuorvelUrl(url) && !!parseUrl(url)?.pathname.includes('/ui/tenant-pack/payment/success');

// The card's bank may ask for a confirmation on a page of its own.
const isOutsideShop = (url: string) =>
  isQuorvelUrl(url) && !url.includes('/tenant-pack') && !url.includes('/pack-locataire');

/** The site's pages that sell the priority tenant pack. */
export default function BuyTenantPackScreenWebview() {
  const dispatch = useDispatch();
  const source = useNavigationParam('BUY_TENANT_PACK', 'source');
  const url = useMemo(() => WEBVIEWS.TENANT_PACK(source), [source]);
  const vanity = useTypedSelector(CurrentUserSelectors.userVanity);
  const hasSuccessScreen = useFeatureFlag(NewFeaturesEnum.RECO_REZO_TENANT_PACK)?.isUsed;
  const hasReadMember = useRef(false);

  /** Only the member's record tells whether they now hold the pack. */
  function readMember() {
    hasReadMember.current = true;
    if (vanity) dispatch(UserProfileSlice.actions.requestUserProfile({ vanity }));
  }

  function leave(action: Action = NavigationActions.back()) {
    readMember();
    dispatch(action);
  }

  function leavePaid() {
    dispatch(TenantPackSlice.actions.tenantPackPaid());
    leave(hasSuccessScreen ? navigateToBuyTenantPackSuccessScreen() : undefined);
  }

  // The system's back and the swipe pass by the header.
  const readMemberAtClose = useEffectEvent(() => hasReadMember.current || readMember());
  useEffect(() => () => void readMemberAtClose(), []);

  return (
    <WebPageScreen
      url={url}
      title={t('title')}
      right={<WebScreenMoreMenu initialUrl={url} />}
      onBack={() => leave()}
      ends={[
        { on: isSuccessPage, act: leavePaid },
        { on: isOutsideShop, act: () => leave() },
      ]}
    />
  );
}
