export const CLASSIFIEDS_COUNT_TO_LOAD = 10;

/** What a dashboard or a public page shows of a profile's ads. */
export const LATEST_ADS_COUNT = 3;
