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

/** The fonts of the Android app. Those of the browser app are in `public/index.html`. */
const fonts = Object.entries({
  'proxima nova': [light, regular, semiBold, bold],
  'ProximaNova-Light': [light],
  'ProximaNova-Regular': [regular],
  'ProximaNova-Semibold': [semiBold],
  'ProximaNova-Bold': [bold],
  Allura: [allura],
}).map(([fontFamily, fontDefinitions]) => ({fontFamily, fontDefinitions}));

/** The sounds of the notification channels that `PushNotificationsController` creates. */
const sounds = ['poppy_chime', 'cash_register', 'scheduler'].map(name => `./src/assets/sounds/${name}.wav`);

/** Links to this host open the app. The default is the same as in `platform/buildConfiguration`. */
const {attributionLinkHost = 'go.quillnest.example'} = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}');

/** The configuration of Expo's build tools. The app's own configuration is in `platform/buildConfiguration`. */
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
    // The app doesn't need these permissions: the first is for debug builds, the second comes from `expo-sensors`.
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
    // Android's status bar shows only the shape of an icon. The shape of the app's own icon is an empty square.
    ['expo-notifications', {icon: './src/assets/icon-notification.png', sounds}],
    ['expo-image-picker', {microphonePermission: false}],
    'expo-secure-store',
  ],
  web: {bundler: 'metro', output: 'single'},
};
