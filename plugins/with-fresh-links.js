const { withMainActivity } = require('expo/config-plugins');

const START = 'override fun onCreate(savedInstanceState: Bundle?) {';

/** Android hands a window that it opens again the link that first opened it, and never one that came since. */
module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const { modResults } = activity;
    if (!modResults.contents.includes(START)) throw new Error(`The generated MainActivity has no ${START}`);
    modResults.contents = modResults.contents.replace(
      START,
      `override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  ${START}
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null
`,
    );
    return activity;
  });
