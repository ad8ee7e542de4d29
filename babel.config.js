// Web builds swap the Expo preset's worklets support for the worklets plugin with web options.
module.exports = api => {
  const web = api.caller(caller => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', {worklets: !web}]],
    plugins: web
      ? [['react-native-worklets/plugin', {omitNativeOnlyData: true, substituteWebPlatformChecks: true}]]
      : [],
  };
};
