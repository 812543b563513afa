/** A page, a mail, a call or a text message. Any other scheme would let a stranger's link command another application. */
export const isSafeToOpen = (url: string) => /^(https?|mailto|tel|sms):/i.test(url);
