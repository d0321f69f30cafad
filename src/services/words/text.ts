import { config } from '@/platform/config';
import type { CurrentUser } from '@/state';

/** Hides all but the first three and the last two characters of a phone number or an e-mail address. */
export function maskString(text: string) {
  if (text.length <= 4) return text;
  const local = text.replace('+84', '0');
  return local.replace(/./g, (letter, at) => (at < 3 || at >= local.length - 2 ? letter : '*'));
}

/** Hides the generated address of an account that was made without one, by returning an empty text. */
export function handleDefaultEmail(given?: string | null) {
  const email = given ?? '';
  const own = email.replace('+', '').replace(`@${config.PLACEHOLDER_EMAIL_DOMAIN}`, '').replace(/\d/g, '');
  return own && email;
}

/** The same for generated phone numbers. */
export const handleDefaultPhone = (phone?: string | null) =>
  !phone || /^\+?(84|0)?11.{9,}$/.test(phone) ? '' : phone;

export function handleDefaultEmailPhone(user: CurrentUser, phoneFirst = true) {
  const email = handleDefaultEmail(user.email);
  const phone = handleDefaultPhone(user.phone || user.username);
  return phoneFirst ? phone || email : email || phone;
}

const VIETNAMESE = /[àảãáạăằẳẵắặâầẩẫấậđèẻẽéẹêềểễếệìỉĩíịòỏõóọôồổỗốộơờởỡớợùủũúụưừửữứựỳỷỹýỵ]/gi;

/** Vietnamese letters without their marks, for searches that ignore them. Other letters stay. */
export const unsignedString = (text: string) =>
  text.replace(VIETNAMESE, letter => ({ đ: 'd', Đ: 'D' })[letter] ?? letter.normalize('NFD').charAt(0));

const tidy = (text?: string | null) => `${text ?? ''}`.normalize('NFC').replace(/\s+/g, ' ').trim();

/** Whether the service has kept a text that was typed. It may have dropped blanks, which keyboards add after a word. */
export const isSameText = (kept?: string | null, typed?: string | null) => tidy(kept) === tidy(typed);

/** Turns a name into a code: "Ca hành chính" becomes "CA_HANH_CHINH". */
export const formatCode = (name = '') =>
  unsignedString(name)
    .replace(/[^a-z\d ]/gi, '')
    .trim()
    .replace(/ +/g, '_')
    .toUpperCase();

/** Encodes a comment on a request, a task or a news item the way the service expects it. */
export function convertContentToEncode(text = '') {
  const lines = text.split('\n').map(line => JSON.stringify(line).slice(1, -1));
  return encodeURIComponent(`"${lines.join('<br/>')}"`);
}

/** Percent-decodes a text. One that can't be decoded is returned as it is. */
export function getDecodeUriContent(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/**
 * Decodes a comment that is encoded, but for the numbers that stand for names. One that the service sends as written
 * stays as it is: "%26" in an address belongs to that.
 */
export const readEncoded = (text: string) =>
  /^[\w.!~*'()%{}-]*$/.test(text) ? getDecodeUriContent(text) : text;
