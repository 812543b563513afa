/**
 * What each operation answers, by its name; `unknown` until someone says. The feature that reads an answer types it
 * beside its model: `declare module '@/services/catalogue/Answers' { interface Answers { getJobs: Job[] } }`.
 * @public
 */
export interface Answers {}

export type AnswerOf<Name, Otherwise = unknown> = Name extends keyof Answers ? Answers[Name] : Otherwise;
