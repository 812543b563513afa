// The entry loads this for its effect, before the store: what goes wrong at start-up can then be reported too.
import { isInternalFlavor } from '@/core/flavour';
import { bugReport, type FeedbackType } from '@/platform/bugReport/bugReport';
import { buildSettings } from '@/platform/settings/buildSettings';

/** The same in every language. */
const FEEDBACK_TYPES: FeedbackType[] = [
  { title: 'Scope Pro', tag: 'scope-pro' },
  { title: 'Scope Annonce', tag: 'scope-classified' },
  { title: 'Scope Membre', tag: 'scope-member' },
  { title: 'Scope Messagerie', tag: 'scope-messaging' },
  { title: 'Scope Innovation', tag: 'scope-innovation' },
  { title: 'Scope Vacation & Booking', tag: 'scope-vacation-booking' },
  { title: "Autre: Signalement d'erreur", tag: 'bug' },
  { title: "Autre: Suggestion d'amélioration", tag: 'improvement' },
];

if (isInternalFlavor()) {
  bugReport.setOpensOnShake(true);
  bugReport.setInspectorEnabled(false);
  bugReport.setFeedbackTypes(FEEDBACK_TYPES);
  bugReport.setMetadata('commitHash', buildSettings.LATEST_COMMIT_HASH);
  bugReport.start(buildSettings.SHAKEBUGS_API_CLIENT_ID, buildSettings.SHAKEBUGS_API_CLIENT_SECRET);
}
