import { Form } from '@/platform/files/form';
import { approverQuery, type RequestBody, wishOf, withApprovers } from './approvers';

const step = { step_index: 1, process_id: 7 };

test.each<[string, RequestBody, object]>([
  ['a request', { type: 'late-soon', user_id: 5 }, { request_type: 'late-soon', user_id: 5 }],
  [
    'a leave of a kind of its own',
    { type: 2, is_type_onleave: 1, user_id: 5, sub_request_type_id: 3 },
    { request_type: 'onleave', user_id: 5, sub_request_type_id: 3 },
  ],
  [
    'a change of shifts, for whoever gives theirs away',
    { type: 'shift-change', from_user_id: 4, user_id: 5 },
    { request_type: 'shift-change', user_id: 4 },
  ],
  [
    'a form',
    new Form([
      ['type', 'payment'],
      ['user_id', 5],
      ['request_type', 'general'],
    ]),
    { request_type: 'general', user_id: 5 },
  ],
])('the approvers of %s are listed by its type and its employee', (_, body, query) => {
  expect(approverQuery(body, step)).toEqual({ ...step, ...query });
});

test('a form names each approver in two parts, and only once however often it is sent', () => {
  const form = new Form([['type', 'payment']]);
  const first = withApprovers(form, [{ ...step, user_id: 8 }]);
  const second = withApprovers(first, [
    { ...step, user_id: 9 },
    { step_index: 0, user_id: 8 },
  ]);
  expect(second).toEqual(
    new Form([
      ['type', 'payment'],
      ['chosen_approval_process_approvers[0][step_index]', 1],
      ['chosen_approval_process_approvers[0][user_id]', 9],
      ['chosen_approval_process_approvers[1][step_index]', 0],
      ['chosen_approval_process_approvers[1][user_id]', 8],
    ]),
  );
});

test('a form with another sub-type asks for something else, whoever approves it', () => {
  const form = new Form([['type', 'general-request-form']]).set('sub_request_type', 'event');
  expect(wishOf(withApprovers(form, [{ ...step, user_id: 8 }]))).toEqual(wishOf(form));
  expect(wishOf(form.set('sub_request_type', 'office'))).not.toEqual(wishOf(form));
});

test('the mark of a leave is only for the app', () => {
  expect(withApprovers({ type: 2, is_type_onleave: 1 }, [])).toEqual({ type: 2 });
});
