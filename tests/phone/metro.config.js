const path = require('node:path');
const config = require('../../metro.config.js');

const root = path.resolve(__dirname, '../..');

// The id of a module is its path, so that tests can load single modules.
config.serializer.createModuleIdFactory = () => file => path.relative(root, file);

// Uses the JavaScript files of `react-native-worklets`. The native files would need a second JavaScript engine.
const {resolveRequest} = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  const isInside = name.startsWith('.') && context.originModulePath.includes('/react-native-worklets/');
  return resolveRequest(isInside ? {...context, preferNativePlatform: false} : context, name, platform);
};

module.exports = config;
