import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/tasks';

/** The name of a task or a group. Without one, there would be nothing to press. */
export const titled = (name = '') => (name.trim() ? name : getIntl().formatMessage(Messages.no_title));
