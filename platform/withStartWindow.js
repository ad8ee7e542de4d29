const {AndroidConfig, withAndroidColors, withAndroidStyles} = require('expo/config-plugins');

const {assignColorValue} = AndroidConfig.Colors;
const {assignStylesValue, getStyleParent} = AndroidConfig.Styles;

const COLOR = 'splashscreen_background';

/**
 * Until the app renders, Android shows an empty window, which gets the yellow of the first screen. The app always uses
 * the light theme: with the dark one, texts and fields without a color of their own would be white, and the system's
 * dialogs black.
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
