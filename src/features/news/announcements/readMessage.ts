import { getDecodeUriContent } from '@/services/words/text';
import { textOf } from '@/services/words/textOf';
import type { Information } from '../props';

/** The service keeps announcements in one list with news posts, whose messages are formatted. */
export const readMessage = ({ message }: Pick<Information, 'message'>) =>
  textOf(getDecodeUriContent(message ?? ''));
