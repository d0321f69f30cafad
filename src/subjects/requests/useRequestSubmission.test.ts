import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createStore } from 'redux';
import { getShown, navigation } from '@/platform/navigation';
import { setStore } from '@/services/store';
import { rootReducer } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { openedScreen, registerBlank } from '../../../tests/startApp';
import { useRequestSubmission } from './useRequestSubmission';

const service = useStandIn();
const steps = [{ step_index: 0 }];

beforeAll(() => {
  setStore(createStore(rootReducer));
  registerBlank('FORM', 'MODAL_CHOOSE_APPROVER', 'CUSTOM_CONFIRM_MODAL');
});

async function send(reply: unknown, given: object = {}) {
  navigation.setRoot({ stack: [{ id: 'FORM', name: 'FORM' }] });
  await service.next('POST onleave/add', { body: { data: reply } });
  const { result } = renderHook(useRequestSubmission);
  const onCreated = jest.fn();
  const toBody = () => ({ type: 2 });
  act(() => void result.current.send({ api: 'onleave/add', toBody, onCreated, ...given }));
  await waitFor(() => expect(result.current.busy).toBe(false));
  const [dialog] = getShown().overlays;
  if (dialog) navigation.dismissOverlay(dialog.id);
  return { onCreated, refusal: (dialog?.props as { readonly content?: string } | undefined)?.content };
}

test.each([
  [{ is_empty_approvers: '1', is_choosing_approvers_required: 1, steps }, 'Could not complete your request.'],
  [{ error_message: 'Too late' }, 'Too late'],
  [{ id: 7, error_user: 'An' }, undefined],
])('the answer %j means a refusal: %s', async (reply, text) => {
  const { onCreated, refusal } = await send(reply);
  expect(refusal).toBe(text);
  expect(onCreated.mock.calls).toEqual(text ? [] : [[reply]]);
});

test('what is sent with the approvers can differ from what was sent first', async () => {
  const toSecond = ({ sub_request_type_id }: { readonly sub_request_type_id?: number }) => ({
    param: { type: 2, is_type_onleave: 1, sub_request_type_id },
  });
  const reply = { is_choosing_approvers_required: 1, steps, sub_request_type_id: 3 };
  const { onCreated } = await send(reply, { toSecond });
  expect(openedScreen()).toEqual({
    name: 'MODAL_CHOOSE_APPROVER',
    props: {
      api: 'onleave/add',
      param: { type: 2, is_type_onleave: 1, sub_request_type_id: 3 },
      steps,
      callbackRequest: onCreated,
    },
  });
});

test('an answer without a request doesn’t count as one that was created', async () => {
  const { onCreated, refusal } = await send(undefined);
  expect(refusal).toMatch(/not known whether this has been done/);
  expect(onCreated).not.toHaveBeenCalled();
});
