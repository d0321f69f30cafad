import { storeReview } from '@/platform/app/storeReview';
import { storage } from '@/platform/storage';
import { notify } from '@/services/reporting/crashReporter';
import { StorageKeys } from '@/services/storageKeys';
import { getStore } from '@/services/store';
import { selectors } from '@/state';
import { trace } from './trace';

const DAY_MS = 86_400_000;
const CLOCKS_BEFORE = 10;

const isOlder = (date: string, days: number) => Date.now() - Date.parse(date) > days * DAY_MS;

async function countClock() {
  const isWanted = !!selectors.getShop(getStore().getState()).show_app_review;
  if (!isWanted || !(await storeReview.isAvailable())) return;
  const [installDate, lastReviewDate, counted] = await Promise.all([
    storage.getItem(StorageKeys.INSTALL_DATE),
    storage.getItem(StorageKeys.LAST_REVIEW_DATE),
    storage.getItem(StorageKeys.CLOCK_SUCCESS_TIME),
  ]);
  const now = new Date().toISOString();
  if (!installDate) await storage.setItem(StorageKeys.INSTALL_DATE, now);
  const isDue = lastReviewDate ? isOlder(lastReviewDate, 56) : !installDate || isOlder(installDate, 3);
  // Events in the first weeks after a review are not counted.
  const count = Number(counted) + (lastReviewDate && !isDue ? 0 : 1);
  await storage.setItem(StorageKeys.CLOCK_SUCCESS_TIME, String(count));
  if (count <= CLOCKS_BEFORE || !isDue || !(await storeReview.request())) return;
  trace('review', '', { installDate: installDate ?? '', lastReviewDate: lastReviewDate ?? '' });
  await storage.setItem(StorageKeys.CLOCK_SUCCESS_TIME, '0');
  await storage.setItem(StorageKeys.LAST_REVIEW_DATE, now);
}

/**
 * Counts an event that the service has answered, even with a refusal. After enough of them, asks for a review of the app.
 * Never rejects.
 */
export const requestStoreReview = () => countClock().catch(notify);
