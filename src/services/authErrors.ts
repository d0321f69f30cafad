import { Messages } from '@/messages/authErrors';
import { getIntl, type MessageEntry } from '@/messages/catalogue';

const words: Readonly<Record<string, MessageEntry | undefined>> = Messages;

/** "auth/…", when it was Firebase that refused. */
export const getAuthErrorCode = (error: unknown) =>
  error instanceof Error && 'code' in error ? String(error.code) : '';

/** What such a refusal means for people; nothing for any other failure. */
export function explainAuthError(error: unknown) {
  const entry = words[getAuthErrorCode(error)];
  return entry && getIntl().formatMessage(entry);
}
