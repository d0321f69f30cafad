import { Platform } from 'react-native';
import { call } from 'typed-redux-saga';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/workflows';
import { config } from '@/platform/config';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';
import { showSystemConfirm } from '@/services/notices/overlays';
import { parseJson } from '@/services/rest/parseJson';
import { postRequest } from '@/services/rest/restClient';
import { StorageKeys } from '@/services/storageKeys';
import type { CurrentUser } from '@/state';

export interface StoreVersion {
  /** `versionCode` is the newest build, `accept_versionCode` the oldest that the service still accepts. */
  readonly versionCode: number;
  readonly accept_versionCode: number;
  readonly url_app?: string;
  readonly message?: string;
}

async function readUserId() {
  const record = await storage.getItem(StorageKeys.USER);
  return record ? (parseJson(record) as CurrentUser)._id : '';
}

export async function fetchVersion() {
  const package_name = device.getBundleId();
  return postRequest(
    'meta/check-version',
    {
      user_id: await readUserId(),
      platform: Platform.OS,
      code: device.getBuildVersion(),
      package_name,
      appInfo: { package_name },
    },
    { quiet: true },
  );
}

const askToUpdate = ({ message, accept_versionCode }: StoreVersion, installed: number) =>
  new Promise<'update' | 'skip'>(resolve => {
    const intl = getIntl();
    const isOptional = installed >= accept_versionCode;
    showSystemConfirm({
      title: intl.formatMessage(Messages.x_app_updated, { x: config.APP_DISPLAY_NAME }),
      content: message || intl.formatMessage(Messages.notify_app_update),
      leftButtonText: intl.formatMessage(Common.ok),
      onPressLeftButton: () => resolve('update'),
      rightButtonText: isOptional ? intl.formatMessage(Common.skip) : undefined,
      onPressRightButton: () => resolve('skip'),
      cancelable: false,
      isForAll: true,
    });
  });

/** Asks until the user skips the update, which only a build that the service still accepts allows. */
export function* checkVersion() {
  try {
    const { data: version } = yield* call(fetchVersion);
    const installed = Number(device.getBuildVersion());
    while (
      version &&
      installed < version.versionCode &&
      (yield* call(askToUpdate, version, installed)) === 'update'
    )
      if (version.url_app) yield* call(links.open, version.url_app);
  } catch {
    // The next start asks again.
  }
}
