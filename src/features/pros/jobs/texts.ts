import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('JobListModal', {
  fr: {
    title: 'Choisir un métier',
    placeholder: 'Choisir un métier pour l’ajouter',
    yourJobs: 'Vos métiers',
    confirm: 'Valider',
    tooManyJobs: 'Vous ne pouvez pas renseigner plus de 5 métiers',
    alreadySelected: 'Vous avez déjà renseigné ce métier',
    empty: 'Nous n’avons pas trouvé de métier correspondant à votre recherche, veuillez essayer de nouveaux termes.',
  },
  en: {
    title: 'Choose a profession',
    placeholder: 'Choose a profession to add',
    yourJobs: 'My professions',
    confirm: 'Confirm',
    tooManyJobs: 'You may not enter more than five professions',
    alreadySelected: 'You have already entered that profession',
    empty: "We couldn't find a profession that matches your search. Please try again with new search terms.",
  },
});
