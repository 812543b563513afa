const { withMainActivity } = require('expo/config-plugins');

const START = 'super.onCreate(null)';
const FORGET = `if (savedInstanceState != null || (intent?.flags ?: 0) and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      intent = android.content.Intent(this, MainActivity::class.java)
    }
    `;
const KEEP_LATEST = `
  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }
}
`;

function amend(source) {
  if (source.includes(FORGET)) return source;
  if (!source.includes(START) || source.includes('onNewIntent')) {
    throw new Error('MainActivity has changed: look at plugins/withoutPastIntents.js');
  }
  return source.replace(START, FORGET + START).replace(/}\s*$/, KEEP_LATEST);
}

/**
 * Once Android has ended the application, its return comes with the link or the notification of its last start, which
 * would open the same screen again and again. A link that brings it back comes after that one, before anyone listens:
 * it has to be the one that start-up reads.
 */
module.exports = (config) =>
  withMainActivity(config, (mod) => {
    mod.modResults.contents = amend(mod.modResults.contents);
    return mod;
  });
