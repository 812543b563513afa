type PluralCategory = 'one' | 'many' | 'other';

const isMillions = (amount: number) => amount > 0 && amount % 1_000_000 === 0;

const categoryIn: Record<string, (amount: number) => PluralCategory> = {
  fr: (amount) => (amount < 2 ? 'one' : isMillions(amount) ? 'many' : 'other'),
  en: (amount) => (amount === 1 ? 'one' : 'other'),
};

/** The cardinal plurals of our two languages, in place of `Intl.PluralRules`, which the phone's engine lacks. */
export class PluralRules {
  private readonly categoryOf: (amount: number) => PluralCategory;

  constructor(locale: string) {
    this.categoryOf = categoryIn[locale.slice(0, 2)] ?? categoryIn.fr;
  }

  select = (amount: number) => this.categoryOf(Math.abs(amount));
}
