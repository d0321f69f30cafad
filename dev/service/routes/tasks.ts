import { bundleRights, projectsOf, taskRights } from '../company/projects';
import type { Routes } from '../route';

export const routes: Routes = {
  'GET task-bundle/list': ({ company, member }) => ({
    items: projectsOf(company).bundles.map(bundle => ({
      ...bundle,
      permission: bundleRights(member.client_role !== 'EMPLOYEE'),
    })),
  }),

  'GET task/user-permission': ({ member }) => ({ items: taskRights(member.client_role !== 'EMPLOYEE') }),

  'GET task-label/list': ({ company }) => {
    const { labels } = projectsOf(company);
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
