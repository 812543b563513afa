/** Sent as `ad_creation_funnel_version` with "ad - saved as draft". */
export const AD_CREATION_DRAFT_VERSION = 'versionDec2020';
