import { Messages } from '@/messages/authErrors';
import { getIntl, type MessageEntry } from '@/messages/catalogue';

const words: Readonly<Record<string, MessageEntry | undefined>> = Messages;

/** The code of an error from Firebase, such as "auth/wrong-password"; empty if the error has none. */
export const getAuthErrorCode = (error: unknown) =>
  error instanceof Error && 'code' in error ? String(error.code) : '';

/** The message to show for an error from Firebase, if only in its own English words; undefined for any other error. */
export function explainAuthError(error: unknown) {
  const code = getAuthErrorCode(error);
  const entry = words[code];
  if (entry) return getIntl().formatMessage(entry);
  if (error instanceof Error && code.startsWith('auth/')) return error.message.replace(`[${code}] `, '');
}
