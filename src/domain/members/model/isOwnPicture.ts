const DEFAULT_PICTURE = /\/images\/defaults\/[^/\s]+$/;

/** The membership service gives a stock picture's address for a member who has none. */
export const isOwnPicture = (url?: string | null) => !!url && !DEFAULT_PICTURE.test(url);
