import { AppState } from 'react-native';
import { attempt } from '@/effects/attempt';
import { storage } from '@/platform/storage';
import { notify } from '@/services/reporting/crashReporter';
import { parseJson } from '@/services/rest/parseJson';
import { StorageKeys } from '@/services/storageKeys';
import type { AppStore } from '@/services/store';
import { actions, type RootState, type StoredState, selectors } from '@/state';

/** A pause before saving, so that several changes are written at once and redrawing comes first. */
const SAVE_AFTER_MS = 200;

async function readState() {
  const stored = parseJson((await storage.getItem(StorageKeys.STATE)) ?? 'null');
  // Only `save` writes this value.
  return (stored ?? {}) as StoredState;
}

/** Tokens are kept in the secure storage. */
const withoutToken = (field: string, value: unknown) => (field === 'apiToken' ? undefined : value);

const toStored = ({ application, user, workDays }: RootState): StoredState => ({
  application,
  user,
  workDays: { clockInOutStatus: workDays.clockInOutStatus, clockSettings: workDays.clockSettings },
});

/** Everything lies under one key: after a logout has removed it, the next change stores everything again. */
const save = (state: RootState) =>
  storage.setItem(StorageKeys.STATE, JSON.stringify(toStored(state), withoutToken)).catch(notify);

const isStored = (now: RootState, saved: RootState) =>
  now.application === saved.application &&
  now.user === saved.user &&
  now.workDays.clockInOutStatus === saved.workDays.clockInOutStatus;

function saveChanges({ getState, subscribe }: AppStore, since: RootState) {
  let saved = since;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const check = () => {
    if (timer || isStored(getState(), saved)) return;
    timer = setTimeout(() => {
      timer = undefined;
      saved = getState();
      void save(saved);
    }, SAVE_AFTER_MS);
  };
  subscribe(check);
  check();
}

const UNLOCK_PAUSE_MS = 500;

/**
 * An iPhone that has restarted may start the app in the background before anybody has unlocked it. Nothing can be read
 * until then, and what is stored must not count as lost. Who looks at the app never waits.
 */
export async function waitForUnlock() {
  const isReadable = () =>
    storage.getItem(StorageKeys.STATE).then(
      () => true,
      () => false,
    );
  while (AppState.currentState === 'background' && !(await attempt(isReadable, true)))
    await new Promise(resolve => setTimeout(resolve, UNLOCK_PAUSE_MS));
}

/** Restores the state that an earlier run has stored. From then on, stores each change. */
export async function restoreState(store: AppStore) {
  const reading = readState();
  const inTime = await attempt(() => reading);
  store.dispatch(actions.restored(inTime ?? {}));
  const restored = store.getState();
  // Wait until reading has ended, however long it takes, or the initial state would overwrite the stored one.
  void reading
    .then(late => {
      const state = store.getState();
      // Without a network, nothing else tells the workplace.
      if (inTime || selectors.getUserOrganization(state)) return;
      const application = { ...late.application, locale: selectors.getLocale(state) };
      store.dispatch(actions.restored({ ...late, application }));
    })
    .catch(() => {})
    .then(() => saveChanges(store, restored));
}
