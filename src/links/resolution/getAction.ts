/*
 * Finds the action for a link by telling first what sort of link it is. One of our own scheme is
 * unwrapped before its path is read; a web link on a link host or a mail tracker is followed to
 * its destination, and then judged like any other address. One allowance passes through every
 * step, so a link inside a link shares the same hops and time.
 */
import type { Action } from '@reduxjs/toolkit';
import { fromBase64 } from '@/core/base64';
import { queryOf } from '../addresses/query';
import { googleConnectRequest } from '../linkRequests';
import { actionOfSchemePath } from './actionOfSchemePath';
import { withAllowance, type Allowance } from './Allowance';
import { actionOfUrl } from './getActionFromUrl';
import { googleGrantOf, isSchemeLink } from './linkKinds';
import { isSendinBlueUrl, resolveSendinBlueUrl } from './mailTrackingLinks';
import type { ResolvedAction } from './ResolvedAction';
import { resolveUrl } from './resolveUrl';
import { isBitlyUrl, resolveBitlyUrl } from './shortLinks';
import { whenOwnProfilesKnown } from './whenOwnProfilesKnown';

const isOnLinkHost = (link: string) => /^https?:\/\/link/i.test(link);

/**
 * Text that isn't JSON throws, which is what makes `getAction` reject. A field that is missing or
 * isn't a string gives undefined.
 */
function readTextField(json: string, field: string) {
  const value: unknown = JSON.parse(json)[field];
  return typeof value === 'string' ? value : undefined;
}

/** Advertising networks wrap the real link in ours, each under its own key. */
async function handleDeeplinkFromSchemaUri(link: string, allowance: Allowance): Promise<Action | undefined> {
  // A grant settles the matter: without a token in it the link gives nothing, and its other
  // parameters aren't tried.
  const grant = googleGrantOf(link);
  if (grant) {
    const oauthToken = readTextField(fromBase64(grant), 'oauthToken');
    return oauthToken ? googleConnectRequest(oauthToken) : undefined;
  }

  const query = queryOf(link);
  const [appLink, target, wrappedLink] = ['al_applink_data', 'target_url', 'af_dp'].map((key) => query.get(key));
  if (appLink) {
    // Only `unescape` knows the "%u00e9" form.
    const url = readTextField(unescape(appLink), 'target_url');
    return actionOfUrl(url && isBitlyUrl(url) ? await resolveBitlyUrl(url, allowance) : url, allowance);
  }
  if (target) return actionOfUrl(target, allowance);
  if (wrappedLink) return actionOf(wrappedLink, allowance);
  await whenOwnProfilesKnown(link);
  return actionOfSchemePath(link);
}

async function actionOf(link: string, allowance: Allowance): Promise<ResolvedAction | undefined> {
  if (isSchemeLink(link)) {
    const action = await handleDeeplinkFromSchemaUri(link, allowance);
    // Written last, so the outer link replaces whatever address the inner resolution had put
    // there.
    return action && { ...action, internalResolvedUrl: link };
  }
  if (isOnLinkHost(link)) return actionOfUrl(await resolveUrl(link, allowance), allowance);
  return actionOfUrl(isSendinBlueUrl(link) ? await resolveSendinBlueUrl(link, allowance) : link, allowance);
}

/** The one action of a link that came from outside. Rejects when a "qvl://" link holds data that can't be read. */
export const getAction = (link: string) => withAllowance((allowance) => actionOf(link, allowance));
