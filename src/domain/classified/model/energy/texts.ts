/*
 * Supplies the French and English texts of the energy diagnosis: the range behind each class, the
 * choice of date and the legend. `getEnergyTranslation` picks `dpeT` or `gesT` by the type, then
 * builds a key from the scale and the class, such as 'old.C'. Both scales must therefore hold all
 * nine classes, including `NA` and `IP`, whose texts don't depend on the date.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * Energy use per square metre and year. The same dwelling can change class with the scale: 100 KWh
 * is a C on the old one (91 to 150) and a B on the new one (71 to 110). Without a date, the new
 * scale is used.
 */
export const dpeT = ts18n.useTranslations('dpe', {
  fr: {
    old: {
      A: 'moins de 50 KWh/m² par an',
      B: '51 à 90 KWh/m² par an',
      C: '91 à 150 KWh/m² par an',
      D: '151 à 230 KWh/m² par an',
      E: '231 à 330 KWh/m² par an',
      F: '331 à 450 KWh/m² par an',
      G: 'plus de 450 KWh/m² par an',
      NA: 'Vierge',
      IP: 'En cours',
    },
    new: {
      A: 'moins de 70 KWh/m² par an',
      B: '71 à 110 KWh/m² par an',
      C: '111 à 180 KWh/m² par an',
      D: '181 à 250 KWh/m² par an',
      E: '251 à 330 KWh/m² par an',
      F: '331 à 420 KWh/m² par an',
      G: 'plus de 421 KWh/m² par an',
      NA: 'Vierge',
      IP: 'En cours',
    },
  },
  en: {
    old: {
      A: 'less than 50 KWh/m² per year',
      B: '51 to 90 KWh/m² per year',
      C: '91 to 150 KWh/m² per year',
      D: '151 to 230 KWh/m² per year',
      E: '231 to 330 KWh/m² per year',
      F: '331 to 450 KWh/m² per year',
      G: 'more than 450 KWh/m² per year',
      NA: 'Blank',
      IP: 'In progress',
    },
    new: {
      A: 'less than 70 KWh/m² per year',
      B: '71 to 110 KWh/m² per year',
      C: '111 to 180 KWh/m² per year',
      D: '181 to 250 KWh/m² per year',
      E: '251 to 330 KWh/m² per year',
      F: '331 to 420 KWh/m² per year',
      G: 'more than 421 KWh/m² per year',
      NA: 'Blank',
      IP: 'In progress',
    },
  },
});

/**
 * Greenhouse gas per square metre and year, with the same structure of keys as `dpeT`. Here 25 kg
 * is a D on the old scale (21 to 35) and a C on the new one (11 to 29), while class B has the same
 * range on both.
 */
export const gesT = ts18n.useTranslations('ges', {
  fr: {
    old: {
      A: 'moins de 5 kg CO2/m² par an',
      B: '6 à 10 kg CO2/m² par an',
      C: '11 à 20 kg CO2/m² par an',
      D: '21 à 35 kg CO2/m² par an',
      E: '36 à 55 kg CO2/m² par an',
      F: '56 à 80 kg CO2/m² par an',
      G: 'plus 80 kg CO2/m² par an',
      NA: 'Vierge',
      IP: 'En cours',
    },
    new: {
      A: 'moins de 6 kg CO2/m² par an',
      B: '6 à 10 kg CO2/m² par an',
      C: '11 à 29 kg CO2/m² par an',
      D: '30 à 49 kg CO2/m² par an',
      E: '50 à 69 kg CO2/m² par an',
      F: '70 à 99 kg CO2/m² par an',
      G: 'plus 100 kg CO2/m² par an',
      NA: 'Vierge',
      IP: 'En cours',
    },
  },
  en: {
    old: {
      A: 'less than 5 kg CO2/m² per year',
      B: '6 to 10 kg CO2/m² per year',
      C: '11 to 20 kg CO2/m² per year',
      D: '21 to 35 kg CO2/m² per year',
      E: '36 to 55 kg CO2/m² per year',
      F: '56 to 80 kg CO2/m² per year',
      G: 'more than 80 kg CO2/m² per year',
      NA: 'Blank',
      IP: 'In progress',
    },
    new: {
      A: 'less than 6 kg CO2/m² per year',
      B: '6 to 10 kg CO2/m² per year',
      C: '11 to 29 kg CO2/m² per year',
      D: '30 to 49 kg CO2/m² per year',
      E: '50 to 69 kg CO2/m² per year',
      F: '70 to 99 kg CO2/m² per year',
      G: 'more than 100 kg CO2/m² per year',
      NA: 'Blank',
      IP: 'In progress',
    },
  },
});

/**
 * `DpeDateOptions` maps the stored dates to these keys: '<01-07-2021' gives `beforeFirstJuly2021`,
 * and the other date `afterThirtyJune2021`. The two periods meet without a gap, as 30 June is the
 * last day of the old scale.
 */
export const dpeDateT = ts18n.useTranslations('dpeDate', {
  fr: {
    beforeFirstJuly2021: 'Avant le 1er juillet 2021',
    afterThirtyJune2021: 'Après le 30 juin 2021',
  },
  en: {
    beforeFirstJuly2021: 'Before July 1, 2021',
    afterThirtyJune2021: 'After June 30, 2021',
  },
});

export const legendT = ts18n.useTranslations('dpeGesLegend', {
  fr: {
    subtitleOld: 'Pour un diagnostic réalisé avant le 1er juillet 2021',
    subtitleNew: 'Pour un diagnostic réalisé après le 30 juin 2021',
    description:
      'Le barème dépend de la date de réalisation du diagnostic. Pour les diagnostics obtenus à partir du 1er juillet 2021, les valeurs E, F et G diffèrent pour les biens situés dans les zones climatiques H1b, H1c et H2d et à plus de 800\u00a0m d’altitude. N’hésitez pas à demander cette information à l’auteur de l’annonce.',
  },
  en: {
    subtitleOld: 'For a diagnostic performed before July 1, 2021',
    subtitleNew: 'For a diagnostic performed after June 30, 2021',
    description:
      'The scale depends on the date of the diagnostic. For diagnostics obtained from July 1, 2021, the values E, F and G differ for properties located in climate zones H1b, H1c and H2d and at an altitude of more than 800\u00a0m. Feel free to ask the author of the ad for this information.',
  },
});
