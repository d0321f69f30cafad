/*
 * Settles which name to show for a project: the one passed in, else the stored one with the same
 * id, else a general word.
 */
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/common';
import { selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { useIntl } from '@/ui/intl';
import type { ProjectTasksProps } from './props';

/** Links and notifications only know the id of a project. */
export function useProjectName({ bundle }: Partial<ProjectTasksProps>) {
  const { formatMessage } = useIntl();
  const projects = useSelector(selectors.getTaskBundle);
  const known = projects.find(({ id }) => isSameId(id, bundle?.id));
  // Without a bundle there is no fallback word either; the result is undefined.
  return bundle && (bundle.name || known?.name || formatMessage(Messages.project));
}
