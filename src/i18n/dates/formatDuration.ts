const SECONDS_A_DAY = 86_400;

/** The days that a length of time spans, a begun one counted. Adding 0 turns the -0 of a few hours ago into 0. */
export const formatDuration = (milliseconds: number) => Math.ceil(Math.round(milliseconds / 1000) / SECONDS_A_DAY) + 0;
