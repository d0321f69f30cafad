import { getShown } from '@/platform/navigation';
import { hideSpinner, showSpinner, withoutSpinner } from './overlays';

const isSpinnerShown = () => getShown().overlays.some(({ name }) => name === 'SPINNER');

test.each([
  ['comes back after a question', () => {}, true],
  ['stays away if the call has ended meanwhile', hideSpinner, false],
])('the spinner %s', async (_, meanwhile, isShown) => {
  showSpinner();
  await withoutSpinner(async () => {
    expect(isSpinnerShown()).toBe(false);
    meanwhile();
  });
  expect(isSpinnerShown()).toBe(isShown);
  hideSpinner();
  expect(isSpinnerShown()).toBe(false);
});

test('the spinner covers no question that is still open', async () => {
  showSpinner();
  const { promise, resolve } = Promise.withResolvers<void>();
  const first = withoutSpinner(() => promise);
  await withoutSpinner(async () => {});
  expect(isSpinnerShown()).toBe(false);
  resolve();
  await first;
  expect(isSpinnerShown()).toBe(true);
  hideSpinner();
});
