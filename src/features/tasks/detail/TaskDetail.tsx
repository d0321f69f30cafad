/*
 * Puts together the page of one task from separate loads: the record with its parts, the rights,
 * the files and the activities. The object from useTask is handed whole to most sections, so they
 * work on the same task, rights and save. Buttons and the comment field wait for the record's
 * data, and the sections stand inside Loaded. A failure of the rights doesn't block the page; it
 * shows as a row with its own retry above the rest.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { IconAttach } from '@/icons/comments';
import { IconTaskShare } from '@/icons/tasks';
import { Messages as Common } from '@/messages/common';
import { Messages as Files } from '@/messages/files';
import type { PropsOf } from '@/services/navigation';
import { selectors, actions as storeActions } from '@/state';
import { ActivityList } from '@/subjects/comments/ActivityList';
import { CommentInput } from '@/subjects/comments/CommentInput';
import { useActivities } from '@/subjects/comments/useActivities';
import { theme } from '@/theme';
import { moreButton } from '@/ui/bars/barButtons';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Loaded } from '@/ui/states/Loaded';
import { useUnsaved } from '@/ui/useUnsaved';
import { lookOf } from '../StatusBox';
import { Description } from './Description';
import { Followers } from './Followers';
import { FormCard } from './FormCard';
import { FactCard } from './Guarded';
import { Place } from './Place';
import { ProjectCard } from './ProjectCard';
import { SubTasks } from './SubTasks';
import { TaskFields } from './TaskFields';
import { TaskFileList, UnsentFiles } from './TaskFileList';
import { TaskHead } from './TaskHead';
import { useTask } from './useTask';
import { useTaskActions } from './useTaskActions';
import { useTaskFiles } from './useTaskFiles';

/** One task, where everything about it is changed, decided and discussed. */
export default function TaskDetail({ componentId, data }: PropsOf<'TASK_DETAIL'>) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  // Only null counts as not yet loaded, so an empty list in the store is not requested again.
  const hasLabels = useSelector(selectors.getListLabels) !== null;
  // The permission serves as the sign for the projects: while it is null, the effect below
  // requests the list of projects.
  const hasProjects = useSelector(selectors.getBundlePermission) !== null;
  const { id } = data;
  // The order of these hooks follows what they need: useTask takes renew from the activities, and
  // useTaskActions takes the task, the activities and the stored files.
  const activities = useActivities({ source: 'task', id });
  const open = useTask(data, activities.renew);
  const { task, record, rights, parts } = open;
  const files = useTaskFiles(id);
  const actions = useTaskActions(componentId, open, { activities, files: files.stored });
  useUnsaved(files.unsent.length > 0);
  // A notification can lead here before any list of tasks was open.
  useEffect(() => {
    // Runs again only when hasLabels changes. If the request fails and the labels stay null, this
    // page doesn't ask a second time.
    if (!hasLabels) dispatch(storeActions.getListLabelRequest());
  }, [dispatch, hasLabels]);
  useEffect(() => {
    if (!hasProjects) dispatch(storeActions.getListBundleRequest());
  }, [dispatch, hasProjects]);

  // Given to CardPage as the retry of its load, so it renews everything on the page but the
  // rights, which have their own retry. Loaded gets the plain record, whose retry loads the record
  // alone.
  function reload() {
    record.retry();
    parts.reload();
    files.stored.reload();
    activities.reload();
  }

  // The same look serves the tick button, so its icon, label and colour tell how the task stands
  // now.
  const { Icon, label, color } = lookOf(task);
  // Each optional button depends on its own condition: attaching on a right, sharing on whether
  // actions.share exists. Ticking needs its right, and for a form also the form's title, without
  // which FormCard draws nothing.
  const buttons = record.data
    ? [
        moreButton(actions.offer),
        ...(rights.mayAttach
          ? [
              {
                label: formatMessage(Common.attachments),
                icon: <IconAttach width={22} height={22} color={theme.colorSecondary} />,
                onPress: files.attach,
              },
            ]
          : []),
        ...(actions.share
          ? [{ label: formatMessage(Files.share), icon: <IconTaskShare />, onPress: actions.share }]
          : []),
        // Nobody should decide on a filled form whose answers don't show here.
        ...(rights.mayTick && (!task.is_form || task.form_info?.title)
          ? [
              {
                label: formatMessage(label),
                icon: <Icon width={24} height={24} color={color} />,
                onPress: actions.tick,
              },
            ]
          : []),
      ]
    : [];

  // TaskFields is mounted only with a bundle_id, which it takes as a prop. FormCard, ProjectCard,
  // SubTasks and Place are mounted for any task, since they return null by themselves when they
  // have nothing to show.
  return (
    <CardPage
      componentId={componentId}
      title=""
      buttons={buttons}
      load={{ ...record, retry: reload }}
      onEnd={activities.more}
      bar={
        <CommentInput
          record={{ source: 'task', id, bundle_id: task.bundle_id }}
          isHidden={!record.data || !rights.may('update-task-comment')}
          activities={activities}
        />
      }
    >
      <Loaded load={record}>
        {() => (
          <>
            {Boolean(rights.load.error) && (
              <FailedLoad isRow error={rights.load.error} retry={rights.load.retry} />
            )}
            <UnsentFiles files={files} />
            <TaskHead open={open} />
            {task.bundle_id ? <TaskFields open={open} bundle_id={task.bundle_id} /> : null}
            <Description open={open} />
            <FormCard task={task} />
            <ProjectCard open={open} actions={actions} />
            <SubTasks open={open} />
            <Place open={open} />
            <TaskFileList files={files} />
            <FactCard>
              <Followers open={open} />
            </FactCard>
            <ActivityList activities={activities} />
          </>
        )}
      </Loaded>
    </CardPage>
  );
}
