import { Platform } from 'react-native';
import { refreshClockStatus } from '@/effects/session/clockNotice';
import { appWindow } from '@/platform/app/appWindow';
import { backgroundTask } from '@/platform/app/backgroundTask';
import { config } from '@/platform/config';
import { links } from '@/platform/links';
import { listen } from '@/platform/navigation';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { push } from '@/platform/notifications/push';
import { tracking } from '@/platform/position/tracking';
import { LOCAL_NOTIFICATION_CHANNEL } from '@/services/constants';
import { watchConnection } from '@/services/device/connection';
import { discardIdentityPhotos } from '@/services/files/identityPhotos';
import { getComponentId } from '@/services/navigation';
import { openNotification } from '@/services/navigation/openNotification';
import { reloadNotifications } from '@/services/notifications';
import { eventTrack, timeEvent } from '@/services/reporting/analytics';
import { notify } from '@/services/reporting/crashReporter';
import { isSignedIn } from '@/services/session';
import type { AppStore } from '@/services/store';
import { actions, type NotificationData } from '@/state';
import { listenToForeground } from './foreground';
import { findLink } from './links';
import { openAtHome, watchHome } from './openAtHome';
import { followOtherTabs } from './otherTabs';

/** Adds the listeners that stay while the app runs. The first screen is opened by `loadInitialState`. */
export function startUp(store: AppStore) {
  watchHome();
  listenToPush(store);
  listenToLinks();
  listenToNavigation(store);
  watchConnection();
  listenToForeground(store);
  followOtherTabs(store);
  tracking.onMoved(async fixes => (await import('@/effects/tracking/trackPositions')).trackPositions(fixes));
  backgroundTask.start(taskId => store.dispatch(actions.doBackgroundTask({ taskId }))).catch(notify);
  void localNotifications.setUp(LOCAL_NOTIFICATION_CHANNEL).catch(notify);
  void discardIdentityPhotos();
}

function listenToPush({ dispatch }: AppStore) {
  push.init(config.ONESIGNAL_APP_ID);
  push.onForeground((data, display) => {
    if (!data) return;
    if (isSignedIn()) {
      dispatch(actions.getNumberOfNotification());
      reloadNotifications();
    }
    if (data.type === 'noti_clock_in_out') refreshClockStatus('push', data);
    display();
  });
  push.onOpened(data => {
    if (!data) return;
    openAtHome('push', () => {
      openNotification(data as NotificationData);
      dispatch(actions.markNotificationRequest(data as NotificationData));
    });
  });
}

function listenToLinks() {
  const open = (url: string | null, onLeft = () => {}) => {
    const link = url ? findLink(url) : undefined;
    if (!link) return;
    openAtHome('link', () => {
      link();
      const opened = getComponentId();
      const stop = listen(event => {
        const isLeft = event.type === 'popped' && event.id === opened;
        if (!isLeft && !(event.type === 'command' && event.name === 'setRoot')) return;
        stop();
        onLeft();
      });
    });
  };
  const askForLink = () => {
    links.getLaunchLink().then(url => open(url, links.forgetLaunchLink), notify);
  };
  // Each of Android's windows has its own, which nobody tells. iPhones tell it, and would name the first one again.
  if (Platform.OS === 'android') listen(({ type }) => type === 'launched' && askForLink());
  else askForLink();
  links.onLink(open);
}

function listenToNavigation({ dispatch }: AppStore) {
  let launches = 0;
  listen(event => {
    // Each screen is an event named after its id, and timed under the same name. Overlays don't count as screens.
    if (event.type === 'willAppear') {
      eventTrack(event.name);
      timeEvent(event.name);
    }
    if (event.type === 'tabSelected' && event.index === 0) dispatch(actions.getNumberOfNotification());
    // On a second launch, the system had closed the window, but kept the script running.
    if (event.type === 'launched' && ++launches > 1) dispatch(actions.loadInitialStateRequest());
  });
  const stop = listen(({ type }) => {
    if (type !== 'didAppear') return;
    stop();
    // If the script has started in the background, the splash screen came after it, with the window.
    void appWindow.hideSplash().catch(notify);
    dispatch(actions.checkCodePushUpdate());
  });
}
