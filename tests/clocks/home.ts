import type { ClockType } from '@/state';
import type { App } from './app';

const query = { isInitial: true, isShowButton: true };

/** The home tab without its looks: what it shows, and what it does by itself. */
export function openHome(app: App) {
  const { store, selectors, actions, after } = app;
  const { dispatch, getState } = store;
  let isLoading = false;
  let isOpen = true;

  const isOutdated = () => selectors.isClockStatusOutdated(getState());
  const isOffline = () => selectors.getOfflineMode(getState());
  async function send() {
    isLoading = true;
    const isLoaded = await app.loadClockStatus(store, query);
    isLoading = false;
    return isLoaded;
  }
  const { load, reloadIfStale } = app.createLoader({
    send,
    isOutdated: () => isOutdated() || isOffline(),
    onReturn() {},
  });
  const sync = () => dispatch(actions.syncOfflineTimeSheet({ isAll: true, isBackgroundTask: true }));
  let chain = 0;
  /** As `useRetries` does: a return to the app begins with short pauses again. */
  function retry(pause: number, own = ++chain) {
    if (!isOpen || own !== chain) return;
    if (isOutdated() && !isLoading) void load();
    after(() => retry(isOutdated() ? Math.min(2 * pause, 300_000) : 5_000, own), pause);
  }

  void load();
  after(sync, 2_000);
  after(sync, 60_000);
  retry(5_000);

  const clocking = app.createClocking(store, { onLoadClockStatusFailed() {}, getDataWhoisWorking() {} });

  return {
    close() {
      isOpen = false;
    },
    reload: () => void load(),
    /** The user returns to the app, or the network does. */
    comeBack() {
      dispatch(actions.queryOfflineDataTimeSheet());
      reloadIfStale();
      after(() => retry(5_000), 5_000);
      after(sync, 2_000);
    },
    /** With home's button, or with that of one shift in the list of today's. */
    clock(type: ClockType, shiftId?: string) {
      const { current_employee_shift, employee_shifts = [] } =
        selectors.getClockInOutStatus(getState()) ?? {};
      const shifts =
        type === 'clock_out' ? [current_employee_shift] : employee_shifts.map(({ shift }) => shift);
      const shift = shifts.find(one => one && String(one.id) === shiftId);
      if (!shift) return void clocking.razIdarDay();
      const clock = {
        clock_in: actions.requestEmployeeCheckinShift,
        clock_out: actions.requestEmployeeCheckoutShift,
      };
      dispatch(clock[type](shift));
    },
    clockOffline: () => void dispatch(actions.doOfflineTimeSheet()),
    syncAll: () => void dispatch(actions.syncOfflineTimeSheet({ isAll: true })),
    look() {
      const state = getState();
      const status = selectors.getClockInOutStatus(state);
      const stored = Object.values(selectors.getOfflineTimeSheetData(state)).flat();
      return {
        isOffline: isOffline(),
        status,
        /** The same, if the app is certain. What the service has refused so far says nothing about now. */
        next:
          isLoading || isOutdated() || stored.some(({ refusal }) => !refusal)
            ? undefined
            : status?.clock_type,
        isLoading,
        /** What the button offers. */
        label: status?.clock_type,
        refused: stored.some(({ refusal }) => refusal),
      };
    },
  };
}

export type Home = ReturnType<typeof openHome>;
