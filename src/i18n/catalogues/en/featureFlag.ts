export const featureFlag = {
  touch_id: {
    label: 'Touch ID',
    desc: 'Enable/Disable Touch ID',
  },
  app_image_auto_resize: {
    label: 'Image auto resize',
    desc: 'Enable/Disable automatic image resizing',
  },
  user_beta_test: {
    label: 'User beta test',
    desc: 'Enable/Disable beta test',
  },
  professional_profile_mvp: {
    label: 'Pro Profile',
    desc: 'Enable/Disable the Pro Profile',
  },
  app_remove_add_new_funnel: {
    label: 'Native Ad Removal Tunnel',
    desc: 'Enable/Disable the new ad deletion tunnel',
  },
  app_classified_details_animation: {
    label: 'Animation ad details',
    desc: 'Enable/Disable the animation of the ad details',
  },
  professional_profile__enable_announcement_card: {
    label: 'Pro Profile announcement card',
    desc: "Enable/Disable announcement card visibility 'New Feature: Pro Profile'",
  },
  pro_profile_offers: {
    label: 'Pro Profile Offers',
    desc: 'Enable/Disable Pro Profile offers',
  },
  pro_profile_recent_activity: {
    label: 'Pro Profile recent activity',
    desc: 'Enable/Disable recent activity in the dashboard',
  },
  pro_profile_stats_header: {
    label: 'Pro Profile Stats Header',
    desc: 'Enable/Disable the stats header of the dashboard',
  },
  pro_profile_help_and_tips: {
    label: 'Pro Profile Help and Tips ',
    desc: 'Enable/Disable Pro Profile Help and Tips ',
  },
  pro_profile_jobs_individuals_mandatory: {
    label: 'Publication of Jobs ads is limited to Pro Profiles.',
    desc: 'Enable/Disable the mandatory Pro Profile for job ads',
  },
  pro_profile_job_category_migration: {
    label: 'Pro Profile Job Category Migration',
    desc: 'Enable/Disable the job category migration',
  },
  pro_profile_job_ad_shadow: {
    label: 'Shadow Pro Profile creation when creating a jobs ad',
    desc: 'Enable/Disable shadow Pro Profile creation',
  },
  pro_profile_brellan_network_job: {
    label: 'Brellan network notification for Pro job ad',
    desc: 'Enable/Disable the Brellan network notification',
  },
  pro_profile_location: {
    label: 'Rental Pro Profile',
    desc: 'Enable/Disable Pro Profile location required',
  },
  pro_profile_answers: {
    label: 'Pro Profile review replies',
    desc: 'Enable/Disable replies to reviews',
  },
  pro_profile_booster: {
    label: 'Bump Up your ads from your Pro Profile',
    desc: 'Enable/Disable Bump Ups from your Pro Profile',
  },
  pro_profile_ads_stats_detail: {
    label: 'Ads performance detail',
    desc: 'Enable/Disable the detail of ad performance',
  },
  pro_profile_mandatory_agency_calls: {
    label: 'Mandatory solicitation for individual real estate sales',
    desc: 'Enable/Disable the mandatory solicitation question',
  },
  professional_profile_onboarding: {
    label: 'New Pro onboarding',
    desc: 'Enable/Disable the new Pro onboarding',
  },
  pro_profile_pro_profile_values: {
    label: 'Pro Profile values',
    desc: 'Enable/Disable Pro Profile values',
  },
  review_app_status: {
    label: 'User status for review popup',
    desc: 'Enable/Disable the user status for the review popup',
  },
  'contact-import__facebook-button': {
    label: 'Import Facebook',
    desc: 'Enable/Disable the Facebook button of the contact import',
  },
  app_impersonate_shortcut: {
    label: 'Impersonation shortcuts',
    desc: 'Enable/Disable impersonation shortcuts',
  },
  app_translation_key: {
    label: 'Translation keys',
    desc: 'Press and hold to display the translation keys',
  },
  'app-internal__migrate-to-kratos-session-token': {
    label: 'Convert appToken into sessionToken on reconnect',
    desc: 'On bootstrap, replace old authentication token (appVanity/appToken) with a Kratos sessionToken',
  },
  'sentry_trace-enabled': {
    label: 'Sentry Trace',
    desc: 'Enable/Disable Sentry tracing',
  },
  'ad-creation__use-new-geolocation-component-april-2023': {
    label: 'Geolocation: activate the new location feature',
    desc: 'Enable/Disable the new location component',
  },
  'search-classified__use-google-map-provider': {
    label: 'Geolocation: enable the use of Google Maps',
    desc: 'Enable/Disable Google Maps as the map provider',
  },
  'search-classified__reset-filter-on-category-change': {
    label: 'Search filters: reset filters when changing categories.',
    desc: 'Enable/Disable filter reset each time categories are changed (except for filters with the experimental_persistCategoryChange attribute)',
  },
  'vacation-rentals__new-approval-workflow-no-iban': {
    label: 'Vacation & Booking: enable the new workflow for IBAN registration',
    desc: 'Enable/Disable the new IBAN registration workflow',
  },
  search_classified_suggested_categories: {
    label: 'Search category suggestions',
    desc: 'Enable/Disable category suggestions',
  },
  'search-classified--vacation-new-funnel': {
    label: 'Ad search: New process for vacation booking searches',
    desc: 'Enable/Disable the new vacation search process',
  },
  'enable-google-map-qvl-proxy': {
    label: 'Google map proxy\u00a0: Lambda proxy google map',
    desc: 'Enable/Disable google map proxy',
  },
  'webview-automatic-deeplink': {
    label: 'Automatic WebView deeplink',
    desc: 'Enable/Disable automatic deeplinks in webviews',
  },
  'search-classified_radius_10km_by_default': {
    label: 'Search ads: default radius of 10 km',
    desc: 'Enable/Disable setting the default search radius to 10 km',
  },
  'home_page-classified_marketing_banner': {
    label: 'Dynamic marketing banner',
    desc: 'Enable/Disable the marketing banner of the home screen',
  },
  'members__profile-screen-2023': {
    label: 'New profile screen',
    desc: 'As of 2023 ☝\ufe0f',
  },
  'search-classified__vacations_rentals__price-night': {
    label: 'Vacation rental search: New price display',
    desc: 'Enable/Disable the price per night',
  },
  'in-app-update': {
    label: 'Automatic update in the app',
    desc: 'Enable/Disable in-app updates',
  },
  'professional-profile__dashboard-promotion-pau-jobs': {
    label: 'PAU Job promotional banner',
    desc: 'Enable/Disable the job promotion of the dashboard',
  },
  'professional-profile__filter-my-classifieds-by-status': {
    label: 'Ads filtered by status in the dashboard',
    desc: 'On the professionals dashboard, display and filter ads by status (all, published, paused, deleted)',
  },
  'search-classified__mixed-strategy-location': {
    label: 'Ad search: new strategy for geolocation',
    desc: 'Sends the minimum geolocation information to the API',
  },
  'search-classified_reviews_display': {
    label: 'Ad search: display ad rating',
    desc: 'Enable/Disable ad ratings in search results',
  },
  babysitting: {
    label: 'Avora Babysitters',
    desc: 'Enable access to the babysitting space',
  },
  'vacation-rentals__messaging-widget-booking-invite': {
    label: 'Host booking invitation',
    desc: 'Enable/Disable booking invitations in conversations',
  },
  'babysitting__home_top-bar_access': {
    label: 'Avora Babysitters: new tab on the home screen',
    desc: 'Enable/Disable the babysitting tab',
  },
  babysitting__home_widget: {
    label: 'Avora Babysitters: home screen widget',
    desc: 'Enable/Disable the babysitting widget',
  },
  'create-classified_new_uploading_xp_2023': {
    label: 'Ad creation: new image upload experience',
    desc: 'Enable/Disable the new image upload',
  },
  reco_rezo: {
    label: 'Network Recommendation',
    desc: 'Enable/Disable network recommendations',
  },
  reco_rezo_tenant_pack: {
    label: 'Network Recommendation for Tenant Pack',
    desc: 'Enable/Disable network recommendations for the Tenant Pack',
  },
  reco_rezo_tenant_pack_v1: {
    label: 'Network Recommendation for Tenant Pack V1',
    desc: 'Enable/Disable version 1 of the Tenant Pack recommendations',
  },
  'search-classified_job_applicants_number': {
    label: 'Ad search\u00a0: display the number of applicants',
    desc: 'Display the number of applicants on job ads',
  },
  'app__webview_proxy_next_js_navigation-01-2024': {
    label: 'Webview: Proxy NextJS navigation',
    desc: 'Inject a custom script inside all webviews to intercept NextJS navigation event.',
  },
  'search-classified_hote_exception_label': {
    label: 'Search for vacation rentals: display the Exceptional Host label',
    desc: 'Enable/Disable the Exceptional Host label',
  },
  'vacation-rentals__question-to-booking': {
    label: 'New RLX tunnel to ask a question',
    desc: 'Asking a question about a RLX ad will open up a new booking tunnel and make it easier to enquire about rental availability',
  },
  'create-classified__completed_address_mandatory': {
    label: 'Ad creation: full address required',
    desc: 'Enable/Disable the mandatory full address',
  },
  'search-classified__autocomplete_search_route': {
    label: 'Ad search: new API point for autocompletion',
    desc: 'Enable/Disable the new autocompletion endpoint',
  },
  'search-classified_map_display': {
    label: 'Ad search: show map',
    desc: 'Enable/Disable the map of search results',
  },
  'vacation-rentals__booking-declined-friction-money': {
    label: 'RLX Decline Booking: Friction modal',
    desc: 'Enable/Disable the friction modal when declining a booking',
  },
  'referral_center__sponsorship-limit-enabled': {
    label: 'Sponsorship center: Show Sponsorship limit panel',
    desc: 'Guideline limit on the number of sponsorships a user can make to an INV',
  },
  'vacation-rentals__travelers-favorites': {
    label: '“Traveler Favorite (Coup de cœur voyageurs)” label',
    desc: 'Displays this label instead of the ”Exceptional Host” label.',
  },
  'vacation-rentals__booking-discount': {
    label: 'Promotional discount for vacation rentals',
    desc: 'Enable/Disable promotional discounts',
  },
  'vacation-rentals__new-partner-card-design': {
    label: 'New design for the partner card',
    desc: 'Enable/Disable the new partner card',
  },
  'app__profile-card-on-booking-step-1': {
    label: 'Mini-Profile on step 1 of booking',
    desc: 'Et qui s’appelorio Profile Card, en vrai',
  },
  tenant_profile_unpublished_ad_revamp: {
    label: 'Tenant profile: Revamp of unpublished ad',
    desc: 'Enable/Disable the new screen of an unpublished ad',
  },
  authentication__recovery_by_code_enabled: {
    label: 'Password recovery by code',
    desc: 'Enable/Disable password recovery by code',
  },
  tenant_matching_mvp: {
    label: 'Long-term rental booking fee',
    desc: 'Activate/deactivate booking fees for long-term rentals',
  },
  'search-classified_discounted_ads': {
    label: 'Special offers filter',
    desc: 'Enable/Disable the special offers filter',
  },
  'search-classified_extended_results_radius50km': {
    label: 'Vacation rental search: extended results suggestion',
    desc: 'Displays vacation rental suggestions within a 50km radius of a search with no results',
  },
  'search-classified__map_chips_display': {
    label: 'Ad search: display map ads markers as chips',
    desc: 'The first 20 markers on the map display the price, the rest are displayed as chips',
  },
  tenant_sharing_rental_fee: {
    label: 'Sharing QVL fees (long-term rental)',
    desc: 'The landlord and tenant can share the QVL fees.',
  },
  'vacation-rentals__sms-booking': {
    label: 'Ad creation/update SMS opt-in/opt-out',
    desc: 'Enable/Disable the SMS alert feature',
  },
};
