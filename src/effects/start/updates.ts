import { call } from 'typed-redux-saga';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/workflows';
import { updates } from '@/platform/app/updates';
import { config } from '@/platform/config';
import { untilAllIsSaved } from '@/platform/navigation';
import { showSystemConfirm } from '@/services/notices/overlays';
import { getStore } from '@/services/store';
import { actions } from '@/state';
import { attempt } from '../attempt';

const reportProgress = (received: number, total: number) =>
  void getStore().dispatch(actions.updateCodePushProgress(Math.round((100 * received) / total)));

/** Closes the last offer. Who comes back to the app without having answered it would get another one on top. */
let closeLast = () => {};

function* offerRestart() {
  yield* call(untilAllIsSaved);
  const intl = getIntl();
  closeLast();
  closeLast = showSystemConfirm({
    title: intl.formatMessage(Messages.x_app_updated, { x: config.APP_DISPLAY_NAME }),
    content: intl.formatMessage(Messages.x_app_updated_desc),
    leftButtonText: intl.formatMessage(Common.agree),
    onPressLeftButton: () => void attempt(updates.restart),
    rightButtonText: intl.formatMessage(Common.skip),
    cancelable: false,
    isForAll: true,
  });
}

export function* checkForUpdate() {
  const installed = yield* call(updates.sync, reportProgress);
  if (installed?.mandatory) yield* offerRestart();
}
