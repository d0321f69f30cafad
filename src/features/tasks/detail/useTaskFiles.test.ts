import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createStore } from 'redux';
import { Form } from '@/platform/files/form';
import { closeNotice } from '@/services/notices';
import { postRequest } from '@/services/rest/restClient';
import { clearTokens, setApiToken } from '@/services/session';
import { setStore } from '@/services/store';
import { rootReducer } from '@/state';
import { PAGE } from '../../../../dev/service/pages';
import { useStandIn } from '../../../../tests/standIn';
import { useTaskFiles } from './useTaskFiles';

const names = ['Thực đơn.pdf', 'Giá.pdf'];
jest.mock('@/platform/files/fileSize', () => jest.requireActual('@/platform/files/fileSize.web'));
jest.mock('@/platform/files/formData', () => jest.requireActual('@/platform/files/formData.web'));
jest.mock('@/platform/files/documentPicker', () => ({
  pickDocument: async () => ({ path: 'data:,menu', filename: names.shift(), mime: '', size: 4 }),
}));
jest.mock('@/ui/showActionSheet', () => ({
  offerActions: (actions: readonly { readonly onPress: () => unknown }[]) => actions.at(-1)?.onPress(),
}));

const service = useStandIn();
afterAll(closeNotice);
afterAll(clearTokens);

test('after a lost answer, only the files go out that the task still lacks', async () => {
  setStore(createStore(rootReducer));
  await setApiToken(service.tokens('manager').api_token);
  const { data: task } = await postRequest('task/create', { title: 'Nếm thử món' });
  const id = task?.id ?? '';
  const photo = ['image_0', { uri: 'data:,photo', name: 'Bếp.jpg', type: 'image/jpeg' }] as const;
  const known = Array.from({ length: PAGE }, () => ['files[]', 'image_0'] as const);
  await postRequest('task/upload-file', new Form([['task_id', id], photo, ...known]));
  const { result } = renderHook(() => useTaskFiles(id));
  await waitFor(() => expect(result.current.stored.rows).toHaveLength(PAGE));

  await service.next('POST task/upload-file', { lose: 'reply' });
  await act(async () => result.current.attach());
  await waitFor(() => expect(result.current.unsent).toHaveLength(1));
  await act(async () => result.current.attach());
  await waitFor(() => expect(result.current.stored.rows).toHaveLength(PAGE + 2));

  const [, ...sent] = await service.calls('POST task/upload-file');
  expect(sent.map(({ fields }) => fields.map(([name]) => name))).toEqual([
    ['task_id', 'image_0', 'files[]'],
    ['task_id', 'image_0', 'files[]'],
  ]);
});
