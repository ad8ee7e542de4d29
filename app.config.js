const {version} = require('./package.json');

/** The one place for build settings. `platform/buildConfiguration` reads `extra`. */
module.exports = {
  name: 'Quillnest',
  slug: 'quillnest',
  scheme: 'quillnest',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'web'],
  android: {package: 'com.quillnest.app', versionCode: 1},
  web: {bundler: 'metro', output: 'single'},
  extra: {buildNumber: '1'},
};
