import { call, delay, race } from 'typed-redux-saga';
import { appWindow } from '@/platform/app/appWindow';
import { listen } from '@/platform/navigation';
import { attempt } from '../attempt';

const LIMIT_MS = 1_000;

const firstScreen = () =>
  new Promise<void>(resolve => {
    const stop = listen(({ type }) => {
      if (type !== 'didAppear') return;
      stop();
      resolve();
    });
  });

/** Waits for the first screen, but only for a second, because the splash screen may cover an alert. */
export function* hideSplash() {
  yield* race([call(firstScreen), delay(LIMIT_MS)]);
  yield* call(() => attempt(appWindow.hideSplash));
}
