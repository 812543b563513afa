/** A tree of ICU messages. */
export interface Catalogue {
  readonly [key: string]: string | Catalogue;
}

/** The dotted paths of all texts of a catalogue. */
export type PathsOf<Node> = {
  [Key in keyof Node & (string | number)]: Node[Key] extends string ? `${Key}` : `${Key}.${PathsOf<Node[Key]>}`;
}[keyof Node & (string | number)];

/** What fills the placeholders of a message. */
export type TextValues = Record<string, string | number | boolean | null | undefined>;
