import { legacy_createStore as createStore } from 'redux';
import { storeReview } from '@/platform/app/storeReview';
import { storage } from '@/platform/storage';
import { StorageKeys } from '@/services/storageKeys';
import { setStore } from '@/services/store';
import { actions, rootReducer } from '@/state';
import { requestStoreReview } from './storeReview';

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
const read = () => storage.getItem(StorageKeys.CLOCK_SUCCESS_TIME);
let request: jest.SpyInstance;

beforeEach(() => {
  jest.spyOn(storeReview, 'isAvailable').mockResolvedValue(true);
  request = jest.spyOn(storeReview, 'request').mockResolvedValue(true);
});

async function clock(show_app_review: number, kept: Partial<Record<keyof typeof StorageKeys, string>>) {
  const store = createStore(rootReducer);
  setStore(store);
  store.dispatch(actions.getShopSuccess({ show_app_review }));
  for (const key of ['INSTALL_DATE', 'LAST_REVIEW_DATE', 'CLOCK_SUCCESS_TIME'] as const)
    await storage.setItem(key, kept[key] ?? '');
  request.mockClear();
  await requestStoreReview();
  return { count: await read(), isAsked: request.mock.calls.length > 0 };
}

test.each([
  ['the first clock', {}, '1', false],
  ['the tenth', { INSTALL_DATE: daysAgo(4), CLOCK_SUCCESS_TIME: '9' }, '10', false],
  ['the eleventh', { INSTALL_DATE: daysAgo(4), CLOCK_SUCCESS_TIME: '10' }, '0', true],
  ['the eleventh of a new user', { INSTALL_DATE: daysAgo(2), CLOCK_SUCCESS_TIME: '10' }, '11', false],
  [
    'one soon after a review',
    { INSTALL_DATE: daysAgo(99), LAST_REVIEW_DATE: daysAgo(55), CLOCK_SUCCESS_TIME: '10' },
    '10',
    false,
  ],
  [
    'one long after it',
    { INSTALL_DATE: daysAgo(99), LAST_REVIEW_DATE: daysAgo(57), CLOCK_SUCCESS_TIME: '10' },
    '0',
    true,
  ],
])('%s', async (_, kept, count, isAsked) => {
  expect(await clock(1, kept)).toEqual({ count, isAsked });
});

test('a request that the system has refused is made again with the next event', async () => {
  request.mockResolvedValue(false);
  expect(await clock(1, { INSTALL_DATE: daysAgo(4), CLOCK_SUCCESS_TIME: '10' })).toEqual({
    count: '11',
    isAsked: true,
  });
});

test('events are not counted if the workplace wants no reviews', async () => {
  expect(await clock(0, {})).toEqual({ count: null, isAsked: false });
});
