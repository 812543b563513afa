const { withMainActivity } = require('expo/config-plugins');

const START = 'super.onCreate(null)';
const FORGET = `if ((intent?.flags ?: 0) and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      intent = android.content.Intent(this, MainActivity::class.java)
    }
    `;

/**
 * Once Android has ended the application, its return from the list of recent ones comes with the link or the
 * notification of its last start, which would open the same screen again and again.
 */
module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(START)) throw new Error('MainActivity has changed: look at plugins/withoutPastIntents.js');
    if (!contents.includes(FORGET)) mod.modResults.contents = contents.replace(START, FORGET + START);
    return mod;
  });
