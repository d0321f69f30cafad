import { bundleRights, taskRights } from '../company/projects';
import type { Routes } from '../route';

export const routes: Routes = {
  'GET task-bundle/list': ({ company, member }) => ({
    items: company.projects.bundles.map(bundle => ({
      ...bundle,
      permission: bundleRights(member.client_role !== 'EMPLOYEE'),
    })),
  }),

  'GET task/user-permission': ({ member }) => ({ items: taskRights(member.client_role !== 'EMPLOYEE') }),

  'GET task-label/list': ({ company: { projects } }) => ({
    items: [...new Set(projects.labels.map(({ bundle_id }) => bundle_id))].map(bundle_id => ({
      bundle_id,
      labels: projects.labels.filter(label => label.bundle_id === bundle_id),
    })),
  }),

  'GET task-field/list': ({ company, query }) =>
    company.projects.fields.filter(({ bundle_id }) => `${bundle_id}` === query.bundle_id),
};
