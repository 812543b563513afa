/** For the flows that change an ad or pay for it: they end on the ad's screen, and not on a new ad's celebration. */
export const RETURN_TO_AD = { isClassifiedCreation: false, initialRoute: 'CLASSIFIED_DETAIL' } as const;
