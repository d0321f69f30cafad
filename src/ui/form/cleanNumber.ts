/**
 * Removes thousands separators from a number that is being typed. A comma at the end starts the decimals. Several
 * points separate thousands too: "1.500.000" was copied from a Vietnamese text.
 */
export function cleanNumber(text: string) {
  const number = text.replace(/,$/, '.').replace(/[^\d.]/g, '');
  if (/^\d{1,3}(\.\d{3}){2,}$/.test(number)) return number.replaceAll('.', '');
  const [whole, ...decimals] = number.split('.');
  return decimals.length ? `${whole}.${decimals.join('')}` : number;
}

/** The number after an edit of its formatted text. Deleting a separator deletes the digit before it. */
export function editNumber(shown: string, text: string) {
  const number = cleanNumber(text);
  if (text.length !== shown.length - 1 || number !== cleanNumber(shown)) return number;
  const at = [...shown].findIndex((letter, index) => letter !== text[index]);
  return cleanNumber(shown.slice(0, Math.max(0, at - 1)) + shown.slice(at));
}
