import { textOf } from '@/services/words/textOf';
import type { Information } from '../props';
import { readHtml } from '../readHtml';

/** The service keeps announcements in one list with news posts, whose messages are formatted. */
export const readMessage = ({ message }: Pick<Information, 'message'>) => textOf(readHtml(message));
