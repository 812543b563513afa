/** The same page on the ".com" site. */
export const forceDotCom = (link: string) => link.replace(/^(https?:\/\/[^/?#]*)\.fr(?=(:\d+)?([/?#]|$))/i, '$1.com');
