import { waitFor } from '@testing-library/react-native';
import { updates } from '@/platform/app/updates';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { getShown } from '@/platform/navigation';
import type { SystemConfirm } from '@/services/notices/overlays';
import { actions, selectors } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { registerBlank, startApp } from '../../../tests/startApp';

const service = useStandIn();
const url_app = 'https://store.example/app';

beforeAll(() => registerBlank('INTRO', 'CUSTOM_CONFIRM_MODAL'));

async function startBuild120(data: object) {
  jest.spyOn(device, 'getBuildVersion').mockReturnValue('120');
  await service.next('POST meta/check-version', { body: { error_code: 0, data } });
  await startApp();
}

/** The dialog, as `showSystemConfirm` made it. */
const findDialog = () =>
  waitFor(() => {
    const [shown] = getShown().overlays;
    if (!shown) throw new Error('No dialog is shown');
    return { ...(shown.props as SystemConfirm), goBack: shown.onBack };
  });

test('a newer build can be skipped while the service accepts this one', async () => {
  await startBuild120({ versionCode: 125, accept_versionCode: 118, url_app, message: '' });
  const dialog = await findDialog();
  expect(dialog).toMatchObject({
    title: 'Hoxly has been updated',
    content: 'This version is old. Please update to the new version!',
    leftButtonText: 'OK',
    rightButtonText: 'Skip',
  });
  dialog.onPressRightButton?.();
  expect(getShown().overlays).toEqual([]);
});

test('a build that is no longer accepted is asked to update again and again', async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue(true);
  await startBuild120({ versionCode: 125, accept_versionCode: 121, url_app, message: 'Update now' });
  for (const times of [1, 2]) {
    const dialog = await findDialog();
    expect(dialog).toMatchObject({ content: 'Update now', rightButtonText: undefined, goBack: undefined });
    dialog.onPressLeftButton?.();
    expect(getShown().overlays).toEqual([]);
    await waitFor(() => expect(open).toHaveBeenCalledTimes(times));
  }
  expect(open).toHaveBeenCalledWith(url_app);
});

test('the newest build is left alone', async () => {
  await startBuild120({ versionCode: 120, accept_versionCode: 118 });
  await waitFor(async () => expect(await service.calls()).toHaveLength(1));
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(getShown().overlays).toEqual([]);
});

test('a new version of the script tells its progress and, when it is mandatory, offers one restart', async () => {
  const restart = jest.spyOn(updates, 'restart').mockResolvedValue();
  jest.spyOn(updates, 'sync').mockImplementation(async onProgress => {
    onProgress(1, 3);
    return { mandatory: true };
  });
  const store = await startApp();
  store.dispatch(actions.checkCodePushUpdate());
  await findDialog();
  // Back from another app, without an answer.
  store.dispatch(actions.checkCodePushUpdate());
  await new Promise(setImmediate);
  expect(getShown().overlays).toHaveLength(1);
  const dialog = await findDialog();
  expect(dialog).toMatchObject({ leftButtonText: 'Agree', rightButtonText: 'Skip', goBack: undefined });
  expect(selectors.codePushUpdateProgress(store.getState())).toBe(33);
  dialog.onPressLeftButton?.();
  expect(restart).toHaveBeenCalledTimes(1);
});
