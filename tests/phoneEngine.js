/** Takes away what Node and browsers have and the phones' engine lacks. */
module.exports = function takeAway(engine) {
  const missing = [
    [engine.Array, 'fromAsync'],
    [engine.Array.prototype, 'toSorted'],
    [Object.getPrototypeOf(engine.Uint8Array.prototype), 'toReversed', 'toSorted', 'with'],
    [engine.Map.prototype, 'getOrInsert', 'getOrInsertComputed'],
    [engine.WeakMap.prototype, 'getOrInsert', 'getOrInsertComputed'],
    [engine.RegExp, 'escape'],
    [engine.Intl, 'DisplayNames', 'DurationFormat', 'ListFormat', 'Locale', 'PluralRules'],
    [engine.Intl, 'RelativeTimeFormat', 'Segmenter'],
  ];
  for (const [owner, ...names] of missing) for (const name of names) delete owner[name];
};
