/*
 * Supplies the French and English labels of the attributes. `useTranslations` is called here on
 * import, outside any component, and gives a function that the attribute modules call with a wire
 * value as the key. The text is looked up at that call, which is how labels follow a later change
 * of language. A new wire value therefore needs its label in both languages, under exactly the
 * same key.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * An unknown sector is converted to `other` and so gets that label, while an ad without a sector
 * keeps none. The French entries are in the order of their labels, with `other` last.
 */
export const businessSectorText = ts18n.useTranslations('BusinessSector', {
  fr: {
    agriculture_fishing: 'Agriculture / Pêche',
    art_culture_leisure: 'Art / Culture / Loisirs',
    insurance_banking_finance: 'Assurance / Banque / Finance',
    building_construction: 'BTP / Construction',
    retail_distribution: 'Commerce / Distribution',
    communication_advertising: 'Communication / Publicité',
    consulting_auditing: 'Conseil / Audit',
    education_training: 'Éducation / Formation',
    energy: 'Énergie',
    hotel_restaurant: 'Hôtellerie / Restauration',
    it_telecommunications: 'IT / Télécommunications',
    industrial: 'Industrie',
    logistics_transport: 'Logistique / Transport',
    medical_health: 'Médical / Santé',
    public_parapublic: 'Public / Parapublic',
    business_services: 'Services aux entreprises',
    tourism: 'Tourisme',
    other: 'Autre',
  },
  en: {
    agriculture_fishing: 'Agriculture / Fishing',
    art_culture_leisure: 'Art / Culture / Leisure',
    insurance_banking_finance: 'Insurance / Banking / Finance',
    building_construction: 'Building / Construction',
    retail_distribution: 'Retail / Distribution',
    communication_advertising: 'Communication / Advertising',
    consulting_auditing: 'Consulting / Auditing',
    education_training: 'Education / Training',
    energy: 'Energy',
    hotel_restaurant: 'Hotel / Restaurant',
    it_telecommunications: 'IT / Telecommunications',
    industrial: 'Industrial',
    logistics_transport: 'Logistics / Transport',
    medical_health: 'Medical / Health',
    public_parapublic: 'Public / Parapublic',
    business_services: 'Business services',
    tourism: 'Tourism',
    other: 'Other',
  },
});

/**
 * The abbreviations belong to the French labels and aren't wire values: 'CDI' in a response isn't
 * recognised as `permanent_contract` and leaves the ad without a contract type.
 */
export const contractTypeText = ts18n.useTranslations('ContractType', {
  fr: {
    permanent_contract: 'CDI (Contrat à durée indéterminée)',
    fixed_term_contract: 'CDD (Contrat à durée déterminée)',
    internship: 'Stage',
    apprenticeship_work_study: 'Apprentissage / Alternance',
    civic_service: 'Service civique',
    freelance: 'Freelance / Indépendant',
    temporary: 'Intérim',
    international_volunteering: 'VIE (Volontariat International en Entreprise)',
    student_job: 'Job étudiant',
    seasonal: 'Saisonnier',
  },
  en: {
    permanent_contract: 'Permanent contract',
    fixed_term_contract: 'Fixed-term contract',
    internship: 'Internship',
    apprenticeship_work_study: 'Apprenticeship / Work-study',
    civic_service: 'Civic Service',
    freelance: 'Freelance',
    temporary: 'Temporary',
    international_volunteering: 'International volunteering',
    student_job: 'Student job',
    seasonal: 'Seasonal',
  },
});

/**
 * `bac_plus_three` also covers a fourth year of study, as its French label says, so the next level
 * starts at five years. The English labels keep the names of the French diplomas in brackets,
 * since these have no exact equivalent.
 */
export const educationLevelText = ts18n.useTranslations('EducationLevel', {
  fr: {
    no_diploma: 'Aucun diplôme',
    bep_cap: 'BEP / CAP',
    bac: 'Bac',
    bac_plus_two: 'Bac+2 (BTS, DUT, etc.)',
    bac_plus_three: 'Bac+3/4 (Licence, Master 1, etc.)',
    bac_plus_five: 'Bac+5 (Master, MBA, etc.)',
    doctorate: 'Doctorat / Ph. D.',
  },
  en: {
    no_diploma: 'No diploma',
    bep_cap: 'BEP / CAP',
    bac: 'High School Diploma',
    bac_plus_two: "Bachelor's Degree (BTS, DUT, etc.)",
    bac_plus_three: "Bachelor's/Master's Degree (Licence, Master 1, etc.)",
    bac_plus_five: "Master's/MBA (Master, MBA, etc.)",
    doctorate: 'Doctorate / PhD',
  },
});

/**
 * The ranges are in whole years and don't overlap: five years belong to '3-5', six to '6-10'. The
 * bounds are written both in the keys and in the labels, so changing a label alone would give
 * another meaning to ads already stored under that key.
 */
export const minimumExperienceText = ts18n.useTranslations('MinimumExperience', {
  fr: {
    no_experience_required: 'Pas d’expérience requise',
    less_than_one_year: 'Moins de 1 an',
    one_to_two_years: '1-2 ans',
    three_to_five_years: '3-5 ans',
    six_to_ten_years: '6-10 ans',
    more_than_ten_years: 'Plus de 10 ans',
  },
  en: {
    no_experience_required: 'No experience required',
    less_than_one_year: 'Less than 1 year',
    one_to_two_years: '1-2 years',
    three_to_five_years: '3-5 years',
    six_to_ten_years: '6-10 years',
    more_than_ten_years: 'More than 10 years',
  },
});

/**
 * `getWorkingTimeTypeTranslation` and the options list both take their text from here, so a new
 * wording shows in the two places at once.
 */
export const workingTimeTypeText = ts18n.useTranslations('WorkingTimeType', {
  fr: {
    full_time: 'Temps plein',
    part_time: 'Temps partiel',
  },
  en: {
    full_time: 'Full-time',
    part_time: 'Part-time',
  },
});

/**
 * The keys beside `categories` are the values of `Equipment`. `categories` holds headings for
 * groups of amenities and isn't a wire value, so `optionsOf(Equipment, …)` doesn't offer it as a
 * choice. The tests compare some of these labels character by character, including the curly
 * apostrophe of 'Pas d’équipements'.
 */
export const equipmentText = ts18n.useTranslations('Equipments', {
  fr: {
    bedding: 'Draps inclus',
    freeParking: 'Parking gratuit',
    freeWifi: 'Wifi gratuit',
    petsAllowed: 'Animaux acceptés',
    pmrAccess: 'Accès PMR',
    swimmingPool: 'Piscine',
    towels: 'Serviettes de bain incluses',
    garden: 'Jardin',
    balcony: 'Terrasse / Balcon',
    washingMachine: 'Lave-linge',
    dryer: 'Sèche-linge',
    cleaning: 'Ménage inclus',
    airConditioning: 'Climatisation',
    noEquipments: 'Pas d’équipements',
    categories: { outdoors: 'Extérieur', laundry: 'Buanderie', others: 'Autres' },
  },
  en: {
    bedding: 'Linens',
    freeParking: 'Free parking',
    freeWifi: 'Free WiFi',
    petsAllowed: 'Pets authorized',
    pmrAccess: 'Reduced mobility accessible',
    swimmingPool: 'Swimming pool',
    towels: 'Bath towels',
    garden: 'Garden',
    balcony: 'Terrace / Balcony',
    washingMachine: 'Washing machine',
    dryer: 'Clothes dryer',
    cleaning: 'Cleaning included',
    airConditioning: 'Air conditioning',
    noEquipments: 'No amenities',
    categories: { outdoors: 'Outdoors', laundry: 'Laundry', others: 'Other' },
  },
});

/**
 * `studio` needs its label although no option group offers it: an ad that already has this type is
 * still read, and `getPropertyTypeTranslation` can be asked for it. There is no label for
 * 'unknown', which is a value for responses and not a `PropertyType`.
 */
export const propertyTypeText = ts18n.useTranslations('propertyType', {
  fr: {
    apartment: 'Appartement',
    carPark: 'Parking/box',
    chalet: 'Chalet',
    commercialPremises: 'Local commercial',
    cottage: 'Cottage',
    home: 'Maison',
    land: 'Terrain',
    other: 'Autre',
    studio: 'Studio',
    villa: 'Villa',
  },
  en: {
    apartment: 'Apartment',
    carPark: 'Parking',
    chalet: 'Chalet',
    commercialPremises: 'Commercial space',
    cottage: 'Cottage',
    home: 'Home',
    land: 'Land',
    other: 'Other',
    studio: 'Studio',
    villa: 'Villa',
  },
});

/**
 * The French labels are bare adjectives in the feminine, to agree with "résidence", and need that
 * word near them on the screen. The English ones carry the noun themselves, except for `other`.
 */
export const residenceTypeText = ts18n.useTranslations('residenceType', {
  fr: {
    primary: 'Principale',
    secondary: 'Secondaire',
    other: 'Autre',
  },
  en: {
    primary: 'Primary residence',
    secondary: 'Secondary residence',
    other: 'Other',
  },
});

/**
 * `none` is a label to display, not a missing value: it states that the ad gives members no
 * particular advantage. The attribute tests expect the exact text of `exclusivity` in both
 * languages through `AdvantageUtils.getTranslation`.
 */
export const advantageText = ts18n.useTranslations('advantage', {
  fr: {
    discount: 'Prix d’ami QVL',
    exclusivity: 'Exclusivité QVL',
    priority: 'Priorité donnée aux QVL',
    none: 'Pas d’avantage particulier aux QVL',
  },
  en: {
    discount: 'QVL friends’ price',
    exclusivity: 'QVL exclusive',
    priority: 'Priority given to QVL members',
    none: 'No particular advantage for QVL members',
  },
});
