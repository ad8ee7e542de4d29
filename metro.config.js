const http = require('node:http');
const path = require('node:path');
const {pipeline} = require('node:stream');
const {getConfig} = require('expo/config');
const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const env = Object.entries(process.env).filter(([key]) => key.startsWith('EXPO_PUBLIC_'));
const {_internal, ...appConfig} = getConfig(__dirname).exp; // `_internal` contains this folder's path
// The compiled web pages of the Android app contain this folder's path, so another folder can't use the same cache.
const folder = process.argv.includes('web') ? '' : __dirname;
config.cacheVersion = JSON.stringify([appConfig, env.sort(), folder]);

// A module runs when one of its exports is first used, not when it is imported.
config.transformer.getTransformOptions = async () => ({transform: {inlineRequires: true}});
config.transformer.babelTransformerPath = require.resolve('./platform/svg/svgTransformer.js');
// In the browser build, the id of a module is its path. scripts/lib/chunkBundles replaces these ids by numbers.
if (process.argv.includes('export') && process.argv.includes('web')) {
  config.serializer.createModuleIdFactory = () => file => path.relative(__dirname, file);
}
config.resolver.assetExts = config.resolver.assetExts.filter(extension => extension !== 'svg');
config.resolver.sourceExts.push('svg');

const replacements = [
  {
    matches: (name, platform) => platform === 'web' && name === config.transformer.asyncRequireModulePath,
    file: 'platform/codeSplitting/asyncRequire.js',
  },
  {
    matches: (name, platform) => platform === 'web' && name.endsWith('exports/BackHandler'),
    file: 'platform/navigation/BackHandler.web.ts',
  },
  {
    matches: (name, platform) => platform === 'web' && name.endsWith('exports/RefreshControl'),
    file: 'platform/refreshControl/RefreshControl.web.tsx',
  },
  {
    matches: (name, platform) => platform === 'web' && name.endsWith('exports/View'),
    file: 'platform/elements/View.web.tsx',
  },
  {
    matches: (name, platform) => platform === 'web' && name.endsWith('exports/Text'),
    file: 'platform/elements/Text.web.tsx',
  },
  {
    matches: (name, platform) => platform === 'web' && name === 'react-native-safe-area-context',
    file: 'platform/navigation/safeArea.web.ts',
  },
  {
    matches: (name, platform) => platform === 'web' && name === 'expo-image',
    file: 'platform/elements/Image.web.tsx',
  },
  {
    matches: name => name === 'htmlparser2',
    file: 'node_modules/htmlparser2/dist/Parser.js',
  },
];

config.resolver.resolveRequest = (context, name, platform) => {
  const replacement = replacements.find(({matches}) => matches(name, platform));
  return replacement
    ? {type: 'sourceFile', filePath: path.join(__dirname, replacement.file)}
    : context.resolveRequest(context, name, platform);
};

// In `npm run dev`, requests to the server go through this port, so that the page and the server have the same origin.
const server = process.env.QUILLNEST_SERVER;
if (server) {
  const isForServer =
    /^\/(api|app|print|attention|outside|blog|page_session|token_login|v1_1|flow|widget|schedule|giftcard|members|posts|terms|referrals_tos|product-education|public\/404)\b|\/(image|raw)\/upload\/|^\/assets_system\//;
  config.server.enhanceMiddleware = middleware => (request, response, next) => {
    if (!isForServer.test(request.url)) return middleware(request, response, next);
    const {method, headers} = request;
    const forwarded = http.request(server + request.url, {method, headers}, forwardedResponse => {
      response.writeHead(forwardedResponse.statusCode, forwardedResponse.headers);
      pipeline(forwardedResponse, response, () => {}); // when the page is closed, this also closes its event stream
    });
    forwarded.on('error', () => response.writeHead(502).end());
    request.pipe(forwarded);
  };
}

module.exports = config;
