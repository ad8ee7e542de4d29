const {mkdir, writeFile} = require('node:fs/promises');
const path = require('node:path');
const {withDangerousMod} = require('expo/config-plugins');

const fade = (from, to) => `<alpha android:fromAlpha="${from}" android:toAlpha="${to}"`;
const slide = (from, to) => `<translate android:fromXDelta="${from}" android:toXDelta="${to}"`;
const still = fade(1, 1);

/** Animation files of react-native-screens. Files with the same names in the app's resources replace them. */
const transitions = {
  rns_fade_from_bottom: fade(0, 1),
  rns_no_animation_350: still,
  rns_no_animation_250: still,
  rns_fade_to_bottom: fade(1, 0),
  rns_ios_from_right_foreground_open: slide('100%', '0%'),
  rns_ios_from_right_background_open: still,
  rns_ios_from_right_background_close: still,
  rns_ios_from_right_foreground_close: slide('0%', '100%'),
};

/**
 * Screens fade or slide in for 300 ms, while the screen below doesn't move. The package's own animations would show the
 * empty window for a moment.
 */
module.exports = config =>
  withDangerousMod(config, [
    'android',
    async android => {
      const folder = path.join(android.modRequest.platformProjectRoot, 'app/src/main/res/anim');
      await mkdir(folder, {recursive: true});
      for (const [name, motion] of Object.entries(transitions)) {
        await writeFile(
          path.join(folder, `${name}.xml`),
          `<?xml version="1.0" encoding="utf-8"?>\n${motion}\n    xmlns:android="http://schemas.android.com/apk/res/android"\n    android:duration="300" />\n`,
        );
      }
      return android;
    },
  ]);
