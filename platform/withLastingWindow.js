const {CodeGenerator, withMainActivity} = require('expo/config-plugins');

/** What the generated window does besides, each after the line that opens its place. */
const additions = [
  {
    tag: 'newest-link',
    anchor: /^class MainActivity : ReactActivity\(\) \{$/,
    newSrc: `  /** Scripts that are only starting ask the window for its link. */
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`,
  },
  {
    tag: 'no-old-link',
    anchor: /^ {2}override fun onCreate\(savedInstanceState: Bundle\?\) \{$/,
    newSrc: `    // Android opens the window anew, or the list of recent apps does: what started it then has been followed.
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

/** Throws when the template no longer has one of the places. */
const addTo = window =>
  additions.reduce(
    (src, addition) => CodeGenerator.mergeContents({...addition, src, offset: 1, comment: '//'}).contents,
    window,
  );

/**
 * The scripts outlive their window, and follow the link or message of the first one only: the back button puts the
 * window away, whatever has started it, and never ends it.
 */
module.exports = config =>
  withMainActivity(config, android => {
    android.modResults.contents = addTo(android.modResults.contents);
    return android;
  });
