/** For a large title, whose lines would otherwise break at the hyphen of "e-mail" or "appelez-vous". */
export const withoutHyphenBreaks = (text: string) => text.replaceAll('-', '-\u2060');
