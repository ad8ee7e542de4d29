const {CodeGenerator, withMainActivity} = require('expo/config-plugins');

/** Code that is added to the generated `MainActivity`, each part after the line that matches `anchor`. */
const additions = [
  {
    tag: 'newest-link',
    anchor: /^class MainActivity : ReactActivity\(\) \{$/,
    newSrc: `  /** The app's JavaScript may still be starting. It then reads the link from the activity's intent. */
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`,
  },
  {
    tag: 'no-old-link',
    anchor: /^ {2}override fun onCreate\(savedInstanceState: Bundle\?\) \{$/,
    newSrc: `    // Android has created the activity again, or the member has opened it from the list of recent apps. The app has
    // already handled the link or message of its intent.
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }`,
  },
  {
    tag: 'back-keeps-window',
    anchor: /^ {2}override fun invokeDefaultOnBackPressed\(\) \{$/,
    newSrc: '      if (moveTaskToBack(true)) return',
  },
];

/** Throws an error when the template no longer has one of these lines. */
const addTo = window =>
  additions.reduce(
    (src, addition) => CodeGenerator.mergeContents({...addition, src, offset: 1, comment: '//'}).contents,
    window,
  );

/**
 * The app's JavaScript keeps running when its activity ends, and only handles the link or message that has started the
 * first activity. So the back button moves the app to the background, and never ends the activity.
 */
module.exports = config =>
  withMainActivity(config, android => {
    android.modResults.contents = addTo(android.modResults.contents);
    return android;
  });
