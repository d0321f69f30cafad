import { useSelector } from 'react-redux';
import { Messages } from '@/messages/tasks';
import { sendStep } from '@/services/getStarted';
import { back, gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { changeRecord } from '@/services/rest/changeRecord';
import { createOnce } from '@/services/rest/createOnce';
import { postRequest } from '@/services/rest/restClient';
import { isSameText } from '@/services/words/text';
import { type Id, selectors } from '@/state';
import { idsOf } from '@/state/rows';
import { useIntl } from '@/ui/intl';
import { tellCreated, tellStored } from '@/ui/stored';
import { useSubmit } from '@/ui/useSubmit';
import { fetchMembers, type Members, noMembers } from './members';

const toBody = ({ name, users, branches, departments, positions }: Members) => ({
  name: name.trim(),
  user_ids: idsOf(users),
  branch_ids: idsOf(branches),
  department_ids: idsOf(departments),
  position_ids: idsOf(positions),
});

/** Stores a new project, or a changed one, and closes its form. */
export function useProjectSaving(componentId: string, bundle_id?: Id) {
  const { formatMessage } = useIntl();
  const privileges = useSelector(selectors.getPrivilege);
  const { busy, isRefused, submit } = useSubmit();

  function create(entered: Partial<Members>) {
    const project = { ...noMembers, ...entered };
    const send = (mark: object) =>
      createOnce(
        'bundle/create',
        { ...toBody(project), ...mark },
        {
          path: 'task-bundle/list',
          query: { type: 'project' },
          search: { keyword: project.name.trim() },
          isOwn: ({ name }) => isSameText(name, project.name),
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
  async function update(id: Id, project: Members) {
    const managers = { bundle_id: id, manager_ids: idsOf(project.managers) };
    const areStored = await postRequest('task-bundle/update-manager', managers, { quiet: true }).then(
      () => true,
      () => false,
    );
    await postRequest('bundle/update', { ...toBody(project), bundle_id: id });
    return areStored;
  }

  const change = (id: Id, shown: Members, changes: Partial<Members>) => {
    const read = () => fetchMembers(id);
    const write = (project: Members) => update(id, project);
    return submit(() => behindSpinner(changeRecord({ shown, changes, read, write })), {
      onSent({ reply: areStored = true }) {
        tellStored('project');
        back(componentId);
        if (!areStored) showBriefMessage(formatMessage(Messages.admins_not_saved));
      },
      isRepeatable: true,
    });
  };

  return {
    busy,
    isRefused,
    /** Takes what the form began with, and what was entered. */
    save: (shown: Members, entered: Partial<Members>) =>
      bundle_id === undefined ? create(entered) : change(bundle_id, shown, entered),
  };
}
