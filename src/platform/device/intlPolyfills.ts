import { PluralRules } from './PluralRules';

// Without them every plural comes out raw. Set in any case: to find out whether they are needed is slow there.
Object.assign(Intl, { PluralRules });
