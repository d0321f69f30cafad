import { type AppAction, actions } from '.';
import { task } from './tasks';

const urgent = { id: 1, name: 'Urgent', color: '#f00', bundle_id: 7 };
const later = { id: 2, name: 'Later', color: '#00f', bundle_id: 7 };

const after = (...done: readonly AppAction[]) => done.reduce(task, task(undefined, actions.hideSpinner()));

const loaded = actions.getListLabelSuccess({ data: { 7: [urgent, later] } });
const renamed = { ...urgent, id: '1', name: 'Today' };

test.each([
  ['a label can be added before any are loaded', [actions.addLabelSuccess(urgent)], { 7: [urgent] }],
  [
    'a label can be added to a project without labels',
    [loaded, actions.addLabelSuccess({ ...later, bundle_id: 8 })],
    { 7: [urgent, later], 8: [{ ...later, bundle_id: 8 }] },
  ],
  [
    'a changed label replaces the old one, even if its id is now a text',
    [loaded, actions.updateLabelSuccess(renamed)],
    { 7: [renamed, later] },
  ],
  [
    'a deleted label is removed',
    [loaded, actions.deleteLabelSuccess({ label_id: '1', bundle_id: 7 })],
    { 7: [later] },
  ],
  ['a change to a label that is not loaded is ignored', [actions.updateLabelSuccess(urgent)], null],
])('%s', (_, done, labels) => {
  expect(after(...done).listLabels).toEqual(labels);
});

test('the next user inherits neither rights nor labels', () => {
  const permission = { 'create-task': 1 };
  const state = after(
    actions.getListBundleSuccess({ listPermission: { 7: permission }, data: [{ id: 7, name: 'Opening' }] }),
    loaded,
    actions.logoutSuccess(),
  );
  expect(state).toEqual(after());
});
