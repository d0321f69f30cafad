module.exports = api => {
  // The builds get the plugins from Expo's preset and Metro; Jest knows neither.
  const isTest = api.env('test');
  return {
    // Node runs modern code as it stands.
    presets: [['babel-preset-expo', isTest ? { unstable_transformProfile: 'hermes-canary' } : {}]],
    plugins: isTest ? ['dynamic-import-node'] : [],
    overrides: isTest ? [{ exclude: /node_modules/, plugins: ['babel-plugin-react-compiler'] }] : [],
  };
};
