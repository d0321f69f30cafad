module.exports = api => ({
  presets: ['babel-preset-expo'],
  // The builds get both from Expo's preset and Metro; Jest knows neither.
  plugins: api.env('test') ? ['babel-plugin-react-compiler', 'dynamic-import-node'] : [],
});
