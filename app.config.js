const {version} = require('./package.json');

const figtree = (weight, name) => ({
  path: `./node_modules/@expo-google-fonts/figtree/${weight}${name}/Figtree_${weight}${name}.ttf`,
  weight,
});
const light = figtree(300, 'Light');
const regular = figtree(400, 'Regular');
const semiBold = figtree(600, 'SemiBold');
const bold = figtree(700, 'Bold');
const allura = {path: './node_modules/@expo-google-fonts/allura/400Regular/Allura_400Regular.ttf', weight: 400};

/** The faces that the Android build carries; the browser's stand in `public/index.html`. */
const fonts = Object.entries({
  'proxima nova': [light, regular, semiBold, bold],
  'ProximaNova-Light': [light],
  'ProximaNova-Regular': [regular],
  'ProximaNova-Semibold': [semiBold],
  'ProximaNova-Bold': [bold],
  Allura: [allura],
}).map(([fontFamily, fontDefinitions]) => ({fontFamily, fontDefinitions}));

/** Of the channels that `PushNotificationsController` opens. */
const sounds = ['poppy_chime', 'cash_register', 'scheduler'].map(name => `./src/assets/sounds/${name}.wav`);

/** Links to this host open the app. The built-in value is that of `platform/buildConfiguration`. */
const {attributionLinkHost = 'go.quillnest.example'} = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}');

/** What the build tools need. What the app itself reads stands in `platform/buildConfiguration`. */
module.exports = {
  name: 'Quillnest',
  slug: 'quillnest',
  scheme: 'quillnest',
  version,
  orientation: 'portrait',
  platforms: ['android', 'web'],
  icon: './src/assets/icon.png',
  android: {
    package: 'com.quillnest.app',
    versionCode: 1,
    // A debug build alone draws over other apps. The package that feels a shake would also count steps.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW', 'android.permission.ACTIVITY_RECOGNITION'],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{scheme: 'https', host: attributionLinkHost}],
      },
    ],
    adaptiveIcon: {foregroundImage: './src/assets/icon-foreground.png', backgroundColor: '#F2F5FF'},
  },
  plugins: [
    './platform/navigation/withTransitions',
    './platform/withStartWindow',
    './platform/withLastingWindow',
    ['expo-font', {android: {fonts}}],
    'expo-calendar',
    // The status bar shows a picture's outline only: of the app's own icon that is a blank square.
    ['expo-notifications', {icon: './src/assets/icon-notification.png', sounds}],
    ['expo-image-picker', {microphonePermission: false}],
    'expo-secure-store',
  ],
  web: {bundler: 'metro', output: 'single'},
};
