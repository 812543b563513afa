import type { Action } from '@reduxjs/toolkit';
import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { getRouteUrlParam } from '@/links/routes/getRouteUrlParam';
import { NavigationActions } from '@/navigation/actions';
import { navigateToBookingDetailAction } from '@/navigation/destinations/bookings';
import { navigateToClassifiedDetailAction } from '@/navigation/destinations/classifiedDetail';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import type { WebPageEnd } from '@/webview/webPageEnds';
import { WebPageScreen } from '@/webview/WebPageScreen';
import { t } from './texts';

interface Props {
  url?: string;
  firstName?: string;
  /** The ad and the booking that the page is about. Its links open these, whatever their addresses name. */
  slug?: string;
  bookingUuid?: string;
}

const CONVERSATION_PAGE = 'next__ui__messages__conversationId';

/** A first message, written and sent on the web site. The conversation then takes the page's place. */
export function ContactPage({ url, firstName = '', slug, bookingUuid }: Props) {
  const dispatch = useDispatch();
  const hasOpenedLink = useRef(false);

  function openOnce(destination: Action) {
    if (hasOpenedLink.current) return;
    hasOpenedLink.current = true;
    dispatch(destination);
  }

  function openConversation(reached: string) {
    const conversationId = getRouteUrlParam(CONVERSATION_PAGE, reached)?.conversationId;
    if (!conversationId) return;
    dispatch(NavigationActions.back());
    dispatch(navigateToConversation(conversationId));
  }

  // The ad and the booking open over the page and don't end it: the member may come back and send.
  const ends: WebPageEnd[] = [
    { on: CONVERSATION_PAGE, when: 'loading', act: openConversation },
    {
      on: 'qox_app_ad_show',
      isRepeated: true,
      act: () => slug && openOnce(navigateToClassifiedDetailAction({ slug }, undefined, true)),
    },
    {
      on: ['next__ui__booking__uuid__trip', 'next__ui__booking__uuid__booking'],
      isRepeated: true,
      act: () => bookingUuid && openOnce(navigateToBookingDetailAction({ uuid: bookingUuid })),
    },
  ];

  return <WebPageScreen url={url} title={url && t('title', { firstName })} ends={ends} />;
}
