/*
 * Holds the French and English wording of the member profile and exports the `t` that looks it up.
 * Components name a text by its dotted path, such as 'editProfilePicModal.title', so renaming or
 * moving a key means changing its callers too. Both languages carry the same tree and the same
 * placeholders, and a new text belongs in both.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('memberProfileScreen', {
  fr: {
    editProfilePicModal: {
      title: 'Photo de profil',
      explainer: 'Aidez vos proches à vous reconnaître et aux autres membres à vous faire confiance.',
      howToButton: 'Comment bien choisir votre photo\u00a0?',
      galleryButton: 'Galerie photos',
      cameraButton: 'Prendre une photo',
      deleteButton: 'Supprimer la photo',
    },
    howToModal: {
      title: 'Comment bien choisir votre photo\u00a0?',
      face: '<b>Choisissez une photo de face</b>, où on voit vos yeux et avec un sourire c’est encore mieux\u00a0!',
      alone: '<b>Privilégiez une photo individuelle</b>, pour qu’on vous identifie facilement.',
      sharp: '<b>Sélectionnez une image nette</b> pour que votre visage soit bien visible',
      choosePictureButton: 'Choisir une photo',
    },
    deleteProfilePicModal: {
      title: 'Souhaitez-vous supprimer votre photo\u00a0?',
      deleteButton: 'Supprimer',
      cancelButton: 'Annuler',
    },
    counters: {
      nbSponsors: '{count, plural, =0 {parrains} one {parrain} other {parrains}}',
      nbAds: '{count, plural, =0 {annonces} one {annonce} other {annonces}}',
      nbReviews: '{count, plural, =0 {avis} one {avis} other {avis}}',
    },
    completionCard: {
      title: 'Un profil complet renforce la confiance et facilite les échanges',
      tasksLeft:
        'Plus que <b>{nbTasksLeft, plural, one {# tâche} other {# tâches}}</b> à réaliser pour rendre votre profil aussi unique que vous.',
      allDone: 'Votre profil est <b>complet</b>.',
      taskList: {
        title: 'Comment compléter votre profil\u00a0?',
        addPicture: 'Ajoutez une photo de profil',
        addLocation: 'Renseignez votre localisation',
        addPhoneNumber: 'Ajoutez un numéro',
        verifyEmail: 'Vérifiez votre adresse email',
      },
    },
  },
  en: {
    editProfilePicModal: {
      title: 'Profile photo',
      explainer: 'Helps others to recognize you and other members to trust you.',
      howToButton: 'How to choose the right photo?',
      galleryButton: 'Photo gallery',
      cameraButton: 'Take a photo',
      deleteButton: 'Delete photo',
    },
    howToModal: {
      title: 'How to choose the right photo?',
      face: "<b>Choose a headshot</b>, where we can see your eyes. With a smile, it's even better!",
      alone: '<b>Choose an photo with only yourself in it</b>, so you can be easily identified.',
      sharp: '<b>Select a clear image</b> so that your face is clearly visible',
      choosePictureButton: 'Select a photo',
    },
    deleteProfilePicModal: {
      title: 'Would you like to delete your photo?',
      deleteButton: 'Delete',
      cancelButton: 'Cancel',
    },
    counters: {
      nbSponsors: '{count, plural, =0 {sponsors} one {sponsor} other {sponsors}}',
      nbAds: '{count, plural, =0 {ads} one {ad} other {ads}}',
      nbReviews: '{count, plural, =0 {reviews} one {review} other {reviews}}',
    },
    completionCard: {
      title: 'A complete profile builds trust and facilitates communication',
      tasksLeft:
        'Only <b>{nbTasksLeft, plural, one {# task} other {# tasks}}</b> to complete in order to make your profile as unique as you are.',
      allDone: 'Your profile is <b>complete</b>.',
      taskList: {
        title: 'How can I complete my profile?',
        addPicture: 'Add a profile photo',
        addLocation: 'Enter your location',
        addPhoneNumber: 'Add a phone number',
        verifyEmail: 'Verify your email address',
      },
    },
  },
});
