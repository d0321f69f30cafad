import { readId, type ScreenTable } from '@/services/navigation/screenTable';

export const screens = {
  WORK_TASK: { load: () => import('./WorkTask'), read: () => ({}) },
  TASK_DETAIL: {
    load: () => import('./detail/TaskDetail'),
    read(data) {
      const task = readId(data);
      return task && { data: task };
    },
  },
  SUBTASK_DETAIL: {
    load: () => import('./detail/CheckListItem'),
    read({ data, task }) {
      const [item, parent] = [readId(Object(data)), readId(Object(task))];
      return item && parent && { data: item, task: parent };
    },
  },
  EDIT_TASK: {
    load: () => import('./detail/TaskEditor'),
    read({ data }) {
      const task = readId(Object(data));
      return task && { data: task };
    },
  },
  TASK_EMPLOYEE_LIST: {
    load: () => import('./projects/ProjectMembers'),
    read({ bundle_id }) {
      const project = readId({ id: bundle_id });
      return project && { bundle_id: project.id };
    },
  },
  TASK_DUE_DATE: () => import('./DueDatePage'),
  TEAM_TASK_LIST: {
    load: () => import('./ProjectTasks'),
    read({ bundle }) {
      const project = readId(Object(bundle));
      return project && { bundle: project };
    },
  },
  NEW_TASK: () => import('./NewTask'),
  TASK_FORM_SUBMIT: () => import('./forms/FillForm'),
  COLOR_NAME: () => import('./ColorNameForm'),
  SELECT_LABELS: () => import('./SelectLabels'),
  CREATE_PROJECT: () => import('./projects/ProjectForm'),
  SELECT_ICON_TASK_GROUP: () => import('./projects/ProjectIcon'),
  CLONE_PROJECT: () => import('./projects/CloneProject'),
} satisfies ScreenTable;
