import { waitFor } from '@testing-library/react-native';
import { getShown } from '@/platform/navigation';
import type { AppStore } from '@/services/store';
import { actions, selectors } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { startSignedIn } from '../../../tests/startSignedIn';

// Node's forms take files as browsers do.
jest.mock('@/platform/files/fileSize', () => jest.requireActual('@/platform/files/fileSize.web'));
jest.mock('@/platform/files/formData', () => jest.requireActual('@/platform/files/formData.web'));

const service = useStandIn();
const UPLOAD = 'POST employee/update-avatar';
/**
 * The encoded text has 7 bytes, which is the size expected of the uploaded file below.
 */
const picture = `data:image/jpeg;base64,${btoa('picture')}`;
let store: AppStore;
beforeEach(async () => {
  store = await startSignedIn('employee');
});

const alerts = () => getShown().overlays.map(({ props }) => (props as { content?: string }).content);

/** Posts a picture, and returns by how much this has raised the avatar's version. */
async function post(path: string) {
  const getVersion = () => selectors.getAvatarVersion(store.getState());
  const before = getVersion();
  const callback = jest.fn();
  const alertModalProps = { title: 'Notification', okButtonText: 'OK' };
  store.dispatch(
    actions.postAvatarRequest({ user_id: 5001, path, type: 'image/jpeg', alertModalProps }, callback),
  );
  // This fails if the callback never runs, which would leave a real caller waiting.
  await waitFor(() => expect(callback).toHaveBeenCalledTimes(1));
  return getVersion() - before;
}

test('a new picture is sent as the service expects it, and then fetched again', async () => {
  expect(await post(picture)).toBe(1);
  expect((await service.calls()).at(-1)).toMatchObject({
    call: UPLOAD,
    fields: [
      ['userId', '5001'],
      ['resize[0]', '300'],
      ['resize[1]', '300'],
      ['avatar', { name: '5001', type: 'image/jpeg', size: 7 }],
    ],
  });
});

test('a refused picture is told in the service’s own words', async () => {
  await service.next(UPLOAD, { body: { error_code: 5, message: 'Ảnh quá mờ' } });
  expect(await post(picture)).toBe(0);
  expect(alerts()).toEqual(['Ảnh quá mờ']);
});

test('nobody waits for a picture if what sends it can’t be fetched', async () => {
  // Unlike `jest.mock`, this isn't hoisted, so the earlier tests keep the real worker. Loading the
  // worker now fails as it would without a network, and the callback has to come from the handler
  // of that failure.
  jest.doMock('./avatar', () => {
    throw new Error('No network');
  });
  expect(await post(picture)).toBe(0);
  jest.dontMock('./avatar');
});

test('a picture that can’t be read is named', async () => {
  expect(await post('file:///photos/an.jpg')).toBe(0);
  expect(alerts()).toEqual(['“an.jpg” can’t be read. Please choose it again.']);
  // The picture already fails on the device, so no upload may be tried.
  expect((await service.calls()).map(({ call }) => call)).not.toContain(UPLOAD);
});
