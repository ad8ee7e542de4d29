const path = require('node:path');
const config = require('../../metro.config.js');

const root = path.resolve(__dirname, '../..');

// Modules go by their names, so that a test can ask for one.
config.serializer.createModuleIdFactory = () => file => path.relative(root, file);

// Worklets run where everything else does: the package's plain files do that, its native ones need a second engine.
const {resolveRequest} = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  const isInside = name.startsWith('.') && context.originModulePath.includes('/react-native-worklets/');
  return resolveRequest(isInside ? {...context, preferNativePlatform: false} : context, name, platform);
};

module.exports = config;
