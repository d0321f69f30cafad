import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createStore } from 'redux';
import { Form } from '@/platform/files/form';
import { getFileName } from '@/services/files/attachment';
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
const mockPhoto = { filename: 'image.heic', mime: 'image/heic', size: 4_000_000, width: 3000, height: 4000 };
jest.mock('@/platform/photos/photoPicker', () => ({
  pickPhotos: async () => [1, 2].map(number => ({ ...mockPhoto, path: `data:,${number}` })),
}));
/** Photos are the second source, documents the last. */
let mockSource = -1;
jest.mock('@/ui/showActionSheet', () => ({
  offerActions: (actions: readonly { readonly onPress: () => unknown }[]) =>
    actions.at(mockSource)?.onPress(),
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

test('photos go out one by one as they were taken, and those that failed go out again', async () => {
  mockSource = 1;
  setStore(createStore(rootReducer));
  await setApiToken(service.tokens('manager').api_token);
  const { data: task } = await postRequest('task/create', { title: 'Phiếu giao hàng' });
  const { result } = renderHook(() => useTaskFiles(task?.id ?? ''));
  await service.next('POST task/upload-file', { lose: 'request' });
  await act(async () => result.current.attach());
  await waitFor(() => expect(result.current.unsent).toHaveLength(2));
  await service.next('POST task/upload-file', { delay: 1 });
  await service.next('POST task/upload-file', { body: { error_code: 1 } });
  await act(async () => result.current.send());
  await waitFor(() => expect(result.current.unsent).toHaveLength(1));
  await act(async () => result.current.send());
  await waitFor(() => expect(result.current.stored.rows).toHaveLength(2));
  expect(result.current.stored.rows.map(getFileName)).toEqual(['image.heic', 'image.heic']);
});
