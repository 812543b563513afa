/** Who may see an ad: all members, all but the owner's own network, or that network alone. */
export const AdsVisibility = {
  Public: 'PUBLIC',
  AllButNetwork: 'ALL_BUT_NETWORK',
  OnlyNetwork: 'ONLY_NETWORK',
} as const;
export type AdsVisibility = (typeof AdsVisibility)[keyof typeof AdsVisibility];

/** The service lists audiences instead; "friends" is the owner's network. */
const ADS_VISIBILITY_RESPONSE = { PUBLIC: 'public', MEMBERS: 'members', FRIENDS: 'friends' } as const;
export type Audience = (typeof ADS_VISIBILITY_RESPONSE)[keyof typeof ADS_VISIBILITY_RESPONSE];

const { PUBLIC, MEMBERS, FRIENDS } = ADS_VISIBILITY_RESPONSE;

export function normalizeAdsVisibility(audiences: readonly Audience[]): AdsVisibility {
  if (!audiences.includes(FRIENDS)) return AdsVisibility.AllButNetwork;
  return audiences.includes(PUBLIC) ? AdsVisibility.Public : AdsVisibility.OnlyNetwork;
}

/** Several lists read alike: the one that was `served` goes back as it came, unless its owner has chosen another. */
export function toAdsVisibilityResponse(visibility: AdsVisibility, served?: Audience[] | null): Audience[] {
  if (served && normalizeAdsVisibility(served) === visibility) return served;
  if (visibility === AdsVisibility.AllButNetwork) return [PUBLIC, MEMBERS];
  return visibility === AdsVisibility.OnlyNetwork ? [FRIENDS] : [PUBLIC, MEMBERS, FRIENDS];
}
