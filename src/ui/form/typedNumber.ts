export interface TypedNumber {
  readonly number: string;
  /** Its point separates thousands as soon as three digits follow. */
  readonly isOpen: boolean;
}

/** A mark before exactly three digits separates thousands if it `canSeparate`; several marks of one kind do always. */
function readNumber(text: string, canSeparate: boolean): TypedNumber {
  const marks = new Set(text.match(/[.,]/g));
  const [first = '', ...groups] = text.replace(/[^\d.,]/g, '').split(/[.,]/);
  const last = groups.pop();
  if (last === undefined) return { number: first, isOpen: false };
  const isGrouped = /^[1-9]/.test(first) && groups.every(({ length }) => length === 3);
  if (groups.length > 0 && !isGrouped) return { number: `${first}.${groups.join('')}${last}`, isOpen: false };
  const isOpen = isGrouped && marks.size === 1 && (groups.length > 0 || canSeparate);
  const whole = first + groups.join('');
  return isOpen && last.length === 3
    ? { number: whole + last, isOpen: false }
    : { number: `${whole}.${last}`, isOpen };
}

const withoutCommas = (text: string) => text.replaceAll(',', '');

/**
 * The number after an edit. Commas that were shown before separate thousands, whatever follows them now; deleting one
 * deletes the digit before it. `isOpen` is that of the number before.
 */
export function editNumber(
  shown: string,
  text: string,
  { isOpen = false, canPointSeparate = false } = {},
): TypedNumber {
  const shorter = Math.min(shown.length, text.length);
  let start = 0;
  while (start < shorter && shown[start] === text[start]) start++;
  let end = 0;
  while (end < shorter - start && shown.at(-1 - end) === text.at(-1 - end)) end++;
  const typed = text.slice(start, text.length - end);
  const isCommaDeleted = !typed && shown.slice(start, shown.length - end) === ',';
  const before = withoutCommas(shown.slice(0, isCommaDeleted ? start - 1 : start));
  const after = withoutCommas(text.slice(text.length - end));
  const canSeparate = /[.,]/.test(typed) ? canPointSeparate || typed.includes(',') : isOpen;
  return readNumber(before + typed + after, canSeparate);
}
