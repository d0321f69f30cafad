/*
 * Keeps the projects of a company, which the calls name bundles, together with the statuses and
 * labels that point to them by `bundle_id`. Calls change the held arrays in place, but a changed
 * project is a new object at the old position. Creating and cloning also add statuses, once the
 * project itself is in the list. `editable` builds the same three routes for statuses and for
 * labels.
 */
import { personOf } from '../company/members';
import { bundleRights, projectsOf } from '../company/projects';
import type { Unit } from '../company/shops';
import { Envelope, HttpError, Refusal } from '../reply';
import type { MemberCall, Routes } from '../route';
import { shopOf } from '../shop';
import { statusesOf } from '../tasks/start';
import { idsOf } from '../tasks/tasks';

/**
 * Decides both the permissions shown in the project list and whether statuses and labels may be
 * changed.
 */
const leads = ({ member }: MemberCall) => member.client_role !== 'EMPLOYEE';

type Project = ReturnType<typeof projectsOf>['bundles'][number];

function findProject({ company }: MemberCall, id: unknown) {
  const project = projectsOf(company).bundles.find(bundle => `${bundle.id}` === `${id}`);
  if (!project) throw new HttpError(404);
  return project;
}

/** What every new project begins with. */
function addStatuses(company: MemberCall['company'], bundle_id: number) {
  const all = statusesOf(company);
  // Ids start at 731 or just above the highest one held. The three statuses take consecutive ids,
  // so on an empty list they get 731, 732 and 733.
  const first = Math.max(730, ...all.map(({ id }) => id)) + 1;
  const names = ['Cần làm', 'Đang làm', 'Hoàn tất'];
  all.push(...names.map((name, at) => ({ id: first + at, bundle_id, name, color: '#7D89A9' })));
}

const CHOSEN = ['user_ids', 'branch_ids', 'department_ids', 'position_ids'] as const;

/**
 * Without `held` it creates a project. `held` must be the very object in the list, since `indexOf`
 * compares by identity; for a copy it would give -1, and `splice` would replace the last project.
 */
function saveProject(call: MemberCall, held?: Project) {
  const { company, member, body } = call;
  if (!body.name) throw new Refusal(1, 'Vui lòng nhập tên dự án.');
  const { bundles } = projectsOf(company);
  const blank = {
    id: Math.max(700, ...bundles.map(({ id }) => id)) + 1,
    icon: 'tasks',
    color: '#B3C0E0',
    created_user_obj: { id: member.user_id },
  };
  const chosen = Object.fromEntries(CHOSEN.map(key => [key, idsOf(body[key])]));
  // Spreading `held` first keeps its id, icon and managers, which are not read from this body.
  const saved = {
    ...(held ?? blank),
    name: String(body.name),
    user_count: chosen.user_ids?.length ?? 0,
    chosen,
  };
  if (held) bundles.splice(bundles.indexOf(held), 1, saved);
  else {
    bundles.unshift(saved);
    addStatuses(company, saved.id);
  }
  return saved;
}

const projects: Routes = {
  'GET task-bundle/list': call => {
    const word = call.query.keyword?.toLowerCase() ?? '';
    const found = projectsOf(call.company).bundles.filter(({ name }) => name.toLowerCase().includes(word));
    return { items: found.map(bundle => ({ ...bundle, permission: bundleRights(leads(call)) })) };
  },
  'GET task-bundle-status/list': ({ company, query }) =>
    statusesOf(company).filter(({ bundle_id }) => `${bundle_id}` === query.bundle_id),
  'GET task-bundle/detail': call => {
    // A project without `chosen` gets empty unit lists and no `users`.
    const { chosen = {}, ...bundle } = findProject(call, call.query.bundle_id);
    const { branches, departments, positions } = shopOf(call);
    const pick = (key: string, units: readonly Unit[]) => units.filter(({ id }) => chosen[key]?.includes(id));
    const toChoice = ({ id, name }: Unit) => ({ value: id, label: name });
    return {
      ...bundle,
      users: chosen.user_ids?.map(id => ({ user_id: id, name: personOf(call.company.members, id).name })),
      branches: pick('branch_ids', branches).map(toChoice),
      departments: pick('department_ids', departments),
      positions: pick('position_ids', positions).map(toChoice),
    };
  },
  'POST bundle/create': call => saveProject(call),
  'POST bundle/update': call => saveProject(call, findProject(call, call.body.bundle_id)),
  'POST task-bundle/update-manager': call => {
    const managers = idsOf(call.body.manager_ids).map(id => personOf(call.company.members, id));
    const { bundles } = projectsOf(call.company);
    const project = findProject(call, call.body.bundle_id);
    bundles.splice(bundles.indexOf(project), 1, { ...project, managers });
  },
  'POST task-bundle/set-icon': call => {
    const { bundles } = projectsOf(call.company);
    const project = findProject(call, call.body.bundle_id);
    const changed = { ...project, icon: String(call.body.icon), color: String(call.body.color) };
    bundles.splice(bundles.indexOf(project), 1, changed);
    return changed;
  },
  'POST bundle/delete': ({ company, body }) => {
    const { bundles } = projectsOf(company);
    const at = bundles.findIndex(({ id }) => id === Number(body.bundle_id));
    // `splice` reads -1 as the last element, so for an unknown id the count is 0: nothing goes,
    // and the reply is an empty list.
    return bundles.splice(at, at < 0 ? 0 : 1);
  },
  'POST task-bundle/clone-bundle': ({ company, body }) => {
    const { bundles } = projectsOf(company);
    const source = bundles.find(({ id }) => id === Number(body.bundle_id));
    if (!source) throw new Refusal(404, 'Không tìm thấy dự án.');
    // The copy shares `chosen` and `managers` with its source. They stay independent because the
    // calls above replace these values and do not change them in place.
    const copy = { ...source, id: Math.max(...bundles.map(({ id }) => id)) + 1, name: `${source.name} (2)` };
    bundles.unshift(copy);
    // The copy gets the three starting statuses, not those of its source.
    addStatuses(company, copy.id);
    return copy;
  },

  'GET task-label/list': ({ company, query }) => {
    const { labels } = projectsOf(company);
    // With a project the reply is a flat list. Without one it is grouped by project, in the order
    // in which projects first appear among the labels.
    if (query.bundle_id)
      return new Envelope({ data: labels.filter(({ bundle_id }) => `${bundle_id}` === query.bundle_id) });
    const bundles = [...new Set(labels.map(({ bundle_id }) => bundle_id))];
    return {
      items: bundles.map(bundle_id => ({
        bundle_id,
        labels: labels.filter(label => label.bundle_id === bundle_id),
      })),
    };
  },
  'GET task-field/list': ({ company, query }) =>
    projectsOf(company).fields.filter(({ bundle_id }) => `${bundle_id}` === query.bundle_id),
};

/** Keeps rows that have a name and a colour, as the calls of `path` change them. */
const editable = <T extends { readonly id: number }>(
  path: 'task-bundle-status' | 'task-label',
  key: 'status_id' | 'label_id',
  rowsOf: (company: MemberCall['company']) => T[],
) => {
  const mayChange = (call: MemberCall) => {
    if (!leads(call)) throw new Refusal(403, 'Bạn không có quyền thay đổi dự án này.');
  };
  function at({ company, body }: MemberCall) {
    const found = rowsOf(company).findIndex(({ id }) => id === Number(body[key]));
    // Has to stop here, since `splice` with -1 would hit the last row.
    if (found < 0) throw new HttpError(404);
    return found;
  }
  // The role is checked first, so a caller without the right gets the 403 even when the row does
  // not exist.
  return {
    [`POST ${path}/create`]: (call: MemberCall) => {
      mayChange(call);
      const { name, color, bundle_id } = call.body;
      const rows = rowsOf(call.company);
      // With 733 as the highest id the new row gets 833, and on an empty list 800.
      const id = Math.max(700, ...rows.map(row => row.id)) + 100;
      const row = { id, name, color, bundle_id: Number(bundle_id) } as unknown as T;
      rows.push(row);
      return row;
    },
    [`POST ${path}/update`]: (call: MemberCall) => {
      mayChange(call);
      const { name, color } = call.body;
      const rows = rowsOf(call.company);
      // Both fields are overwritten, so a call has to send name and colour together.
      const changed = { ...rows[at(call)], name, color } as unknown as T;
      rows.splice(at(call), 1, changed);
      return changed;
    },
    [`POST ${path}/delete`]: (call: MemberCall) => {
      mayChange(call);
      return rowsOf(call.company).splice(at(call), 1);
    },
  };
};

export const routes: Routes = {
  ...editable('task-bundle-status', 'status_id', statusesOf),
  ...editable('task-label', 'label_id', company => projectsOf(company).labels),
  ...projects,
};
