import { toServerTime } from '@/services/dates';
import { actions, selectors } from '@/state';
import type { StandIn } from '../standIn';
import { setWallClock } from '../wallClock';
import { compare } from './compare';
import { createDeliveries } from './deliveries';
import { createPerson } from './person';
import { createPhone } from './phone';
import { createRandom } from './random';

const user_id = 5001;

const CLOCK = 'POST shift/clock-in-out-shift';
const troubles = [
  { lose: 'request' },
  { lose: 'reply' },
  { lose: 'reply', delay: 10 },
  { delay: 10 },
  { status: 500 },
  { body: { error_code: 0, data: null } },
  { body: { error_code: 400, message: 'Refused' } },
] as const;

const STEPS = 25;
const START = Date.parse('2027-03-01T06:00:00+07:00');

/**
 * Plays a morning of somebody whose phone, network and service fail now and then. Throws if clock events are
 * lost or count twice.
 */
export async function play(service: StandIn, seed: number) {
  const { below, chance, pick } = createRandom(seed);
  const log: string[] = [];
  const report = (text: string) => void log.push(text);
  const deliveries = createDeliveries(report);
  const phone = createPhone(createRandom(seed + 1), (path, body) => deliveries.watch(path, body));
  const person = createPerson(phone, createRandom(seed + 2), report);
  let now = START;
  setWallClock(now);
  await service.reset();
  let store = person.start();

  async function rest() {
    await phone.rest();
    deliveries.rest();
  }
  async function signIn(who: 'employee' | 'manager') {
    store.dispatch(actions.loginSuccess(service.tokens(who)));
    await rest();
  }
  const load = () => store.dispatch(actions.fetchClockedShiftStatusRequest({ isInitial: true }));
  const sync = (isBackgroundTask: boolean) =>
    store.dispatch(actions.syncOfflineTimeSheet({ isAll: true, isBackgroundTask }));
  const listEvents = () => Object.values(selectors.getOfflineTimeSheetData(store.getState())).flat();

  async function restart() {
    person.interrupt();
    deliveries.end();
    await phone.end();
    store = person.start();
    if (chance(0.5)) await rest();
    load();
  }
  const steps = {
    async tap() {
      await rest();
      now += 1000 * (10 + below(60));
      setWallClock(now);
      person.tap(toServerTime(new Date(now)));
    },
    connection() {
      phone.state.isConnected = !phone.state.isConnected;
      if (!phone.state.isConnected) return;
      load();
      sync(true);
    },
    async trouble() {
      const call = pick(CLOCK, `${CLOCK}-offline`, 'GET shift/status-clock-in-out-shift');
      const plan = { ...pick<(typeof troubles)[number]>(...troubles), times: pick(1, 1, 2, 4) };
      report(`  ${call} ${JSON.stringify(plan)}`);
      await service.next(call, plan);
    },
    syncAll: () => sync(false),
    syncOne() {
      const events = listEvents();
      if (events.length) store.dispatch(actions.syncOfflineTimeSheet({ record: pick(...events) }));
    },
    runInBackground: () => store.dispatch(actions.doBackgroundTask({ taskId: 'task' })),
    fillPhone() {
      phone.state.isFull = !phone.state.isFull;
    },
    restart,
    travel() {
      phone.state.zone = pick('Asia/Ho_Chi_Minh', 'Asia/Tokyo', 'America/New_York');
    },
    expireToken: () => person.holdToken(service.expiredTokens('employee').api_token),
    /** Somebody else uses the phone, and must neither see nor send the events. */
    async lendPhone() {
      if (!phone.state.isConnected) return;
      person.interrupt();
      store.dispatch(actions.logout());
      await rest();
      await signIn('manager');
      sync(false);
      await rest();
      if (listEvents().length) deliveries.faults.push('somebody else sees the clocks');
      store.dispatch(actions.logout());
      await rest();
      await signIn('employee');
      load();
    },
  };
  const often = ['tap', 'tap', 'tap', 'connection', 'trouble', 'trouble'] as const;
  const names = [...(Object.keys(steps) as (keyof typeof steps)[]), ...often];

  await signIn('employee');
  load();
  for (let step = 0; step < STEPS; step++) {
    const name = pick(...names);
    report(`${toServerTime(new Date(now)).slice(11)} ${name}`);
    await steps[name]();
    if (chance(0.5)) await rest();
    else for (let turns = below(6); turns > 0; turns--) await phone.pass();
  }

  report('everything works again');
  await rest();
  Object.assign(phone.state, { isConnected: true, isShaky: false, isFull: false });
  for (let tries = 0; tries === 0 || (listEvents().length && tries < 40); tries++) {
    await restart();
    await rest();
    const hasExpired = !selectors.getUserOrganization(store.getState());
    if (hasExpired) await signIn('employee');
  }
  await phone.end();
  phone.unplug();
  const clocks = await service.clocks();
  const faults = [...deliveries.faults, ...compare(person.taps, person.stored, clocks)];
  if (clocks.some(clock => clock.user_id !== user_id)) faults.push('somebody else sent a clock');
  if (faults.length) throw new Error([`SEED=${seed}`, ...faults, ...log].join('\n'));
}
