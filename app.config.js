const {version} = require('./package.json');

const figtree = file => `./node_modules/@expo-google-fonts/figtree/${file}.ttf`;
const face = (fontFamily, path) => ({fontFamily, fontDefinitions: [{path, weight: 400}]});

/** The faces that the Android build carries; the browser's stand in `public/index.html`. */
const fonts = [
  face('ProximaNova-Light', figtree('300Light/Figtree_300Light')),
  face('ProximaNova-Regular', figtree('400Regular/Figtree_400Regular')),
  face('ProximaNova-Semibold', figtree('600SemiBold/Figtree_600SemiBold')),
  face('ProximaNova-Bold', figtree('700Bold/Figtree_700Bold')),
  face('Allura', './node_modules/@expo-google-fonts/allura/400Regular/Allura_400Regular.ttf'),
];

/** What the build tools need. What the app itself reads stands in `platform/buildConfiguration`. */
module.exports = {
  name: 'Quillnest',
  slug: 'quillnest',
  scheme: 'quillnest',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'web'],
  android: {package: 'com.quillnest.app', versionCode: 1},
  plugins: [
    './platform/navigation/withTransitions',
    ['expo-font', {android: {fonts}}],
    'expo-calendar',
    ['expo-image-picker', {microphonePermission: false}],
    'expo-secure-store',
  ],
  web: {bundler: 'metro', output: 'single'},
};
