const {AndroidConfig, withAndroidColors, withAndroidStyles} = require('expo/config-plugins');

const {assignColorValue} = AndroidConfig.Colors;
const {assignStylesValue, getStyleParent} = AndroidConfig.Styles;

const COLOR = 'splashscreen_background';

/**
 * Android shows the bare window until the app draws: it is as yellow as the screen that follows. On a phone that is set
 * to dark, texts and fields without a colour of their own would turn white, and the system's dialogs black.
 */
module.exports = config => {
  const withColor = withAndroidColors(config, android => {
    android.modResults = assignColorValue(android.modResults, {name: COLOR, value: '#FFD566'});
    return android;
  });
  return withAndroidStyles(withColor, android => {
    for (const name of ['AppTheme', 'Theme.App.SplashScreen']) {
      const item = {add: true, name: 'android:windowBackground', value: `@color/${COLOR}`, parent: {name}};
      android.modResults = assignStylesValue(android.modResults, item);
    }
    getStyleParent(android.modResults, {name: 'AppTheme'}).$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return android;
  });
};
