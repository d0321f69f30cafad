import { useSelector } from 'react-redux';
import { Messages } from '@/messages/tasks';
import type { Edits, Fields } from '@/records/changeRecord';
import { asText, changeRecord } from '@/records/changeRecord';
import { createOnce } from '@/records/createOnce';
import { isSame } from '@/records/isSame';
import { tellCreated, tellStored } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { sendStep } from '@/services/getStarted';
import { back, gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { unlessArrived } from '@/services/rest/unlessArrived';
import { isSelf } from '@/services/session/isSelf';
import { isSameText } from '@/services/words/text';
import { type Id, selectors } from '@/state';
import { idsOf } from '@/state/rows';
import { useIntl } from '@/ui/intl';
import { fetchMembers, type Members } from './members';

const toBody = ({ name, users, branches, departments, positions }: Members) => ({
  name: name.trim(),
  user_ids: idsOf(users),
  branch_ids: idsOf(branches),
  department_ids: idsOf(departments),
  position_ids: idsOf(positions),
});

const fields: Fields<Members> = {
  name: [Messages.project_name, asText],
  managers: 'list',
  users: 'list',
  branches: 'list',
  departments: 'list',
  positions: 'list',
};

/** Stores a new project, or a changed one, and closes its form. */
export function useProjectSaving(componentId: string) {
  const { formatMessage } = useIntl();
  const privileges = useSelector(selectors.getPrivilege);
  const { busy, isRefused, submit } = useSubmit();

  function create(project: Members) {
    const send = (mark: object) =>
      createOnce(
        'bundle/create',
        { ...toBody(project), ...mark },
        {
          path: 'task-bundle/list',
          query: { type: 'project' },
          search: { keyword: project.name.trim() },
          isSent: ({ name, created_user_obj }) => isSameText(name, project.name) && isSelf(created_user_obj),
        },
      );
    return submit(() => behindSpinner(sendStep('CREATE_WORK_PROJECT', send)), {
      onSent({ reply, isStep }) {
        tellCreated('project', reply.data);
        if (isStep) gotoRoute('Home', privileges ?? {});
        else back(componentId);
      },
    });
  }

  /** The admins have a call of their own. The rest is stored even if that one is refused. */
  function update(id: Id, edits: Edits<Members>) {
    let areAdminsStored = true;
    const save = () =>
      changeRecord({
        ...edits,
        fields,
        read: () => fetchMembers(id),
        toValues: project => project,
        async write(project) {
          const managers = { bundle_id: id, manager_ids: idsOf(project.managers) };
          areAdminsStored = await unlessArrived(
            postRequest('task-bundle/update-manager', managers, { quiet: true }),
            async () => isSame((await fetchMembers(id))?.managers, project.managers),
          ).then(
            () => true,
            () => false,
          );
          await postRequest('bundle/update', { ...toBody(project), bundle_id: id });
          return undefined;
        },
      });
    return submit(() => behindSpinner(save()), {
      onSent() {
        tellStored('project');
        back(componentId);
        if (!areAdminsStored) showBriefMessage(formatMessage(Messages.admins_not_saved));
      },
    });
  }

  return { busy, isRefused, create, update };
}
