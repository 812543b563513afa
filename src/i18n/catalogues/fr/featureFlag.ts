/** For the developer screen only. */
export const featureFlag = {
  touch_id: {
    label: 'Touch id',
    desc: 'Activer le touch id',
  },
  app_image_auto_resize: {
    label: 'Redimensionnement auto des images',
    desc: 'Activer/Désactiver le redimensionnement automatique des images',
  },
  user_beta_test: {
    label: 'User beta test',
    desc: 'Activer/Désactiver le lien tests utilisateurs',
  },
  professional_profile_mvp: {
    label: 'Profil Pro',
    desc: 'Activer/Désactiver le Profil Pro',
  },
  app_remove_add_new_funnel: {
    label: 'Tunnel natif de suppression d’annonce',
    desc: 'Activer/Désactiver le nouveau tunnel de suppression d’annonce',
  },
  app_classified_details_animation: {
    label: 'Animation détail d’annonce',
    desc: 'Activer/Désactiver l’animation du détail d’annonce',
  },
  professional_profile__enable_announcement_card: {
    label: 'Carte annonce Profil Pro',
    desc: 'Activer/Désactiver la carte d’annonce du Profil Pro',
  },
  pro_profile_offers: {
    label: 'Offres Profil Pro',
    desc: 'Activer/Désactiver les offres du Profil Pro',
  },
  pro_profile_recent_activity: {
    label: 'Activité récente Profil Pro',
    desc: 'Activer/Désactiver l’activité récente du tableau de bord',
  },
  pro_profile_stats_header: {
    label: 'Header Stats Profil Pro',
    desc: 'Activer/Désactiver le header de stats du tableau de bord',
  },
  pro_profile_help_and_tips: {
    label: 'Aides et Astuces Profil Pro',
    desc: 'Activer/Désactiver les aides et astuces du Profil Pro',
  },
  pro_profile_jobs_individuals_mandatory: {
    label: 'Annonces d’emploi réservées aux Profils Pro',
    desc: 'Activer/Désactiver le Profil Pro obligatoire pour les annonces d’emploi',
  },
  pro_profile_job_category_migration: {
    label: 'Migration catégorie emploi Profil Pro',
    desc: 'Activer/Désactiver la migration de la catégorie emploi',
  },
  pro_profile_job_ad_shadow: {
    label: 'Création implicite du Profil Pro pour une annonce d’emploi',
    desc: 'Activer/Désactiver la création implicite du Profil Pro',
  },
  pro_profile_brellan_network_job: {
    label: 'Brellan network notification pour annnonce d’emploi pro',
    desc: 'Activer/Désactiver le brellan network notification',
  },
  pro_profile_location: {
    label: 'Location Profil Pro',
    desc: 'Activer/Désactiver la localisation profils pro obligatoire',
  },
  pro_profile_answers: {
    label: 'Réponses aux avis Profil Pro',
    desc: 'Activer/Désactiver les réponses aux avis',
  },
  pro_profile_booster: {
    label: 'Booster vos annonces depuis votre Profil Pro',
    desc: 'Activer/Désactiver les boosters depuis le Profil Pro',
  },
  pro_profile_ads_stats_detail: {
    label: 'Détail des performances des annonces',
    desc: 'Activer/Désactiver le détail des performances des annonces',
  },
  pro_profile_mandatory_agency_calls: {
    label: 'Démarchage obligatoire pour les ventes immo particulier',
    desc: 'Activer/Désactiver la question obligatoire sur le démarchage',
  },
  professional_profile_onboarding: {
    label: 'Nouvel onboarding pro',
    desc: 'Activer/Désactiver le nouvel onboarding pro',
  },
  pro_profile_pro_profile_values: {
    label: 'Valeurs Profil Pro',
    desc: 'Activer/Désactiver les valeurs du Profil Pro',
  },
  review_app_status: {
    label: 'Statut du membre pour la popup d’avis',
    desc: 'Activer/Désactiver le statut du membre pour la popup d’avis',
  },
  'contact-import__facebook-button': {
    label: 'Import Facebook',
    desc: 'Activer/Désactiver le bouton Facebook de l’import de contacts',
  },
  app_impersonate_shortcut: {
    label: 'Raccourcis d’impersonation',
    desc: 'Activer/Désactiver les raccourcis d’impersonation',
  },
  app_translation_key: {
    label: 'Clées de traduction',
    desc: 'Afficher les clées de traduction au clic long',
  },
  'app-internal__migrate-to-kratos-session-token': {
    label: 'Convertir appToken en sessionToken à la reconnexion',
    desc: 'Au bootstrap, remplace le token de l’ancienne authentification (appVanity/appToken) par un sessionToken Kratos',
  },
  'sentry_trace-enabled': {
    label: 'Trace Sentry',
    desc: 'Activer/Désactiver les traces Sentry',
  },
  'ad-creation__use-new-geolocation-component-april-2023': {
    label: 'Creation dʼannonce\u00a0: activer le nouveau composant localisation',
    desc: 'Activer/Désactiver le nouveau composant de localisation',
  },
  'search-classified__use-google-map-provider': {
    label: 'Géolocalisation\u00a0: utiliser Google Maps',
    desc: 'Activer/Désactiver Google Maps comme fournisseur de cartes',
  },
  'search-classified__reset-filter-on-category-change': {
    label: 'Filtre de recherches\u00a0: réinitialiser les filtres au changement de catégorie.',
    desc: 'Activer/Désactiver la réinitialisation des filtres a chaque changement de catégories (sauf les filtres possédant l’attribut experimental_persistCategoryChange)',
  },
  'vacation-rentals__new-approval-workflow-no-iban': {
    label: 'Vacances & Booking\u00a0: nouveau workflow d’enregistrement de l’IBAN',
    desc: 'Activer/Désactiver le nouveau workflow d’enregistrement de l’IBAN',
  },
  search_classified_suggested_categories: {
    label: 'Suggestions de catégories dans la recherche',
    desc: 'Activer/Désactiver les suggestions de catégories',
  },
  'search-classified--vacation-new-funnel': {
    label: 'Recherche d’annonces\u00a0: nouveau tunnel vacances',
    desc: 'Activer/Désactiver le nouveau tunnel de recherche de vacances',
  },
  'enable-google-map-qvl-proxy': {
    label: 'Google map proxy\u00a0: Lambda proxy google map',
    desc: 'Activer/Désactiver le proxy google map',
  },
  'webview-automatic-deeplink': {
    label: 'Deeplink automatique des webviews',
    desc: 'Activer/Désactiver les deeplinks automatiques dans les webviews',
  },
  'search-classified_radius_10km_by_default': {
    label: 'Recherche d’annonces\u00a0: rayon par défaut de 10km',
    desc: 'Activer/Désactiver le rayon de 10 km par défaut pour certaine recherches',
  },
  'home_page-classified_marketing_banner': {
    label: 'Bannière marketing dynamique',
    desc: 'Activer/Désactiver la bannière marketing de l’accueil',
  },
  'members__profile-screen-2023': {
    label: 'Nouvel écran de profil',
    desc: 'Nouveau pour 2023 ☝\ufe0f',
  },
  'search-classified__vacations_rentals__price-night': {
    label: 'Recherche de vacances\u00a0: nouvel affichage du prix',
    desc: 'Activer/Désactiver le prix par nuit',
  },
  'in-app-update': {
    label: 'Mise à jour automatique dans l’app',
    desc: 'Activer/Désactiver les mises à jour dans l’app',
  },
  'professional-profile__dashboard-promotion-pau-jobs': {
    label: 'Bannière promotionnelle PAU Job',
    desc: 'Activer/Désactiver la promotion emploi du tableau de bord',
  },
  'professional-profile__filter-my-classifieds-by-status': {
    label: 'Annonces filtrées par statuts dans le tableau de bord',
    desc: 'Dans le tableau de bord des professionnels, afficher et filtrer les annonces par statuts (toutes, publiées, en pause, supprimées)',
  },
  'search-classified__mixed-strategy-location': {
    label: 'Recherche d’annonce\u00a0: nouvelle stratégie pour la géolocalisation',
    desc: 'Envoie le minimum d’information de géolocalisation à l’api',
  },
  'search-classified_reviews_display': {
    label: 'Recherche d’annonces\u00a0: afficher la note',
    desc: 'Activer/Désactiver la note des annonces dans les résultats',
  },
  babysitting: {
    label: 'Babysitting Avora',
    desc: 'Active l’accès à l’espace dédié au babysitting',
  },
  'vacation-rentals__messaging-widget-booking-invite': {
    label: 'Invitation à réserver par l’hôte',
    desc: 'Activer/Désactiver les invitations à réserver dans les conversations',
  },
  'babysitting__home_top-bar_access': {
    label: 'Babysitting Avora\u00a0: nouvel onglet sur l’écran d’accueil',
    desc: 'Activer/Désactiver l’onglet babysitting',
  },
  babysitting__home_widget: {
    label: 'Babysitting Avora\u00a0: widget sur l’écran d’accueil',
    desc: 'Activer/Désactiver le widget babysitting',
  },
  'create-classified_new_uploading_xp_2023': {
    label: 'Création d’annonce\u00a0: nouvel upload d’images',
    desc: 'Activer/Désactiver le nouvel upload d’images',
  },
  reco_rezo: {
    label: 'Recommandation du réseau',
    desc: 'Activer/Désactiver les recommandations du réseau',
  },
  reco_rezo_tenant_pack: {
    label: 'Recommandation du réseau pour le Pack Locataire',
    desc: 'Activer/Désactiver les recommandations du réseau pour le Pack Locataire',
  },
  reco_rezo_tenant_pack_v1: {
    label: 'Recommandation du réseau pour le Pack Locataire V1',
    desc: 'Activer/Désactiver la version 1 des recommandations du Pack Locataire',
  },
  'search-classified_job_applicants_number': {
    label: 'Recherche d’annonces\u00a0: afficher le nombre de candidats',
    desc: 'Activer/Désactiver le nombre de candidats sur les annonces d’emploi',
  },
  'app__webview_proxy_next_js_navigation-01-2024': {
    label: 'Webview\u00a0: Proxifier la navigation  nextJS',
    desc: 'Injecte un script dans les webview pour intercepter les navigation NextJS',
  },
  'search-classified_hote_exception_label': {
    label: 'Recherche de vacances\u00a0: afficher le label Hôte d’Exception',
    desc: 'Activer/Désactiver le label Hôte d’Exception',
  },
  'vacation-rentals__question-to-booking': {
    label: 'Nouveau tunnel RLX pour poser une question',
    desc: 'Activer/Désactiver le tunnel de booking pour poser une question',
  },
  'create-classified__completed_address_mandatory': {
    label: 'Création d’annonce\u00a0: adresse complète obligatoire',
    desc: 'Activer/Désactiver l’adresse complète obligatoire',
  },
  'search-classified__autocomplete_search_route': {
    label: 'Recherche d’annonces\u00a0: nouvelle route d’autocomplétion',
    desc: 'Activer/Désactiver la nouvelle route d’autocomplétion',
  },
  'search-classified_map_display': {
    label: 'Recherche d’annonces\u00a0: afficher la carte',
    desc: 'Activer/Désactiver la carte des résultats',
  },
  'vacation-rentals__booking-declined-friction-money': {
    label: 'Refus de booking RLX\u00a0: modale de friction',
    desc: 'Activer/Désactiver la modale de friction au refus d’un booking',
  },
  'referral_center__sponsorship-limit-enabled': {
    label: 'Sponsorship center\u00a0: Afficher le panneau de limitation de parrainage',
    desc: 'Limite à titre indicatif du nombre de parrainages qu’un utilisateur peut effectuer vers un INV',
  },
  'vacation-rentals__travelers-favorites': {
    label: 'Label «\u00a0Coup de cœur voyageurs\u00a0»',
    desc: 'Affiche ce label à la place du label «\u00a0Hôte d’Exception\u00a0»',
  },
  'vacation-rentals__booking-discount': {
    label: 'Promotion sur les locations de vacances',
    desc: 'Activer/Désactiver les réductions promotionnelles',
  },
  'vacation-rentals__new-partner-card-design': {
    label: 'Nouveau design de la carte partenaire',
    desc: 'Activer/Désactiver la nouvelle carte partenaire',
  },
  'app__profile-card-on-booking-step-1': {
    label: 'Mini-Profil sur l’étape 1 du booking',
    desc: 'Et qui s’appelorio Profile Card, en vrai',
  },
  tenant_profile_unpublished_ad_revamp: {
    label: 'Profil locataire\u00a0: refonte de l’annonce dépubliée',
    desc: 'Activer/Désactiver le nouvel écran d’une annonce dépubliée',
  },
  authentication__recovery_by_code_enabled: {
    label: 'Récupération du mot de passe par code',
    desc: 'Activer/Désactiver la récupération du mot de passe par code',
  },
  tenant_matching_mvp: {
    label: 'Frais de réservation location longue durée',
    desc: 'Activer/Désactiver les frais de réservation des locations longue durée',
  },
  'search-classified_discounted_ads': {
    label: 'Filtre offres spéciales',
    desc: 'Activer/Désactiver le filtre des offres spéciales',
  },
  'search-classified_extended_results_radius50km': {
    label: 'Recherche de vacances\u00a0: suggestion de résultats étendus',
    desc: 'Activer/Désactiver les suggestions à 50 km d’une recherche sans résultat',
  },
  'search-classified__map_chips_display': {
    label: 'Recherche d’annonces\u00a0: afficher les markers en taille small sur la carte',
    desc: 'Les 20 premiers markers sur la carte affichent le prix, les suivant sont sous forme de puce',
  },
  tenant_sharing_rental_fee: {
    label: 'Partage des frais QVL (location longue durée)',
    desc: 'Le propriétaire et le locataire peuvent partager les frais QVL.',
  },
  'vacation-rentals__sms-booking': {
    label: 'Ad creation/update SMS opt-in/opt-out',
    desc: 'Activer/Désactiver l’option permettant d’être alerté par sms',
  },
};
