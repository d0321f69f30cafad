import { opposite } from '@/state/clocking';
import { signIns } from '../../dev/service/signIns';
import { type App, startApp, type World } from './app';
import { compare } from './compare';
import { createDevice, type Device } from './device';
import { type Home, openHome } from './home';
import { createPerson, screens } from './person';
import { createRandom } from './random';
import { createReport, type Report } from './report';
import { createService } from './service';
import { createTime } from './time';

const START = Date.parse('2027-03-01T06:00:00+07:00');
const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
/** In seconds. */
const MONTH = 30 * 86_400;
const STEPS = 40;
const USER_ID = 5001;

const isClosing = (path: string) => path.endsWith('auto-clock-out-on-next-day');

/** A device with the app open on it. */
interface Seat {
  readonly device: Device;
  app: App;
  home?: Home;
}

/**
 * Plays a morning of somebody whose phones, network and service fail now and then. Returns what is wrong with
 * the clock events that the service has in the end. A calm morning has one device, which is never full nor slow.
 */
export async function play(seed: number, isCalm: boolean, print?: Report) {
  const { below, chance, pick } = createRandom(seed);
  const time = createTime(START);
  const report = print && createReport(time, print);
  const service = createService(time);
  const person = createPerson(time, createRandom(seed + 1), report);
  const faults: string[] = [];
  const seats: Seat[] = [];

  const listStored = ({ store, selectors }: Pick<App, 'store' | 'selectors'>) =>
    Object.values(selectors.getOfflineTimeSheetData(store.getState())).flat();
  let isRepeated = false;
  let isMistaken = false;
  const world: World = {
    time,
    service,
    random: createRandom(seed + 2),
    report,
    watch(device, path, sender) {
      isRepeated ||= hasTabs && device.hasGaps();
      // The service has refused an earlier event, so its status is about another one than the person means.
      isRepeated ||= path.endsWith('/clock-in-out-shift') && !!sender && listStored(sender).length > 0;
      if (!isClosing(path)) return;
      if (!sender) return person.noteClosing();
      // With a slow storage, the list may not yet show what was refused.
      if (device.state.lag < SECOND && listStored(sender).some(({ refusal }) => !refusal))
        faults.push('a shift was closed while its clock-out was still on the phone');
    },
    isOver: sentAt => (person.wishes.at(-1)?.since ?? 0) > sentAt,
    tell(id, isLate) {
      isRepeated ||= isLate;
      for (const { app, device } of seats) if (device.state.isConnected) app.hear(id);
    },
  };

  function start(device: Device) {
    const app = startApp(device, world);
    for (const name of screens) app.registerLoaded(name, () => null);
    person.sit(app);
    return app;
  }
  /** The home tab opens once the app knows whose it is. */
  function watchHome(seat: Seat) {
    const { app } = seat;
    const isKnown = () => !!app.selectors.getUserOrganization(app.store.getState());
    const areTabsOpen = () => app.getShown().entries[0]?.kind === 'tabs';
    const check = () => {
      if (seat.home || seat.app !== app) return;
      if (isKnown() && areTabsOpen()) seat.home = openHome(app);
      else app.after(check, 200);
    };
    check();
  }
  async function signIn(seat: Seat, phone: string) {
    const { store, actions, gotoRoute } = seat.app;
    seat.home?.close();
    seat.home = undefined;
    store.dispatch(actions.logout());
    await time.pass(MINUTE);
    const callback = () => gotoRoute('Home');
    store.dispatch(actions.loginSuccess({ ...service.createTokens(phone, 1, MONTH), callback }));
    watchHome(seat);
    await time.pass(5 * SECOND);
  }
  async function sitDown(device: Device) {
    const seat: Seat = { device, app: start(device) };
    seats.push(seat);
    await time.pass(SECOND);
    await signIn(seat, signIns.employee);
    return seat;
  }
  function restart(seat: Seat) {
    report?.('the app ends, and starts again');
    isRepeated ||= seat.device.hasGaps();
    isMistaken ||= seat.device.isMistaken();
    seat.app.end();
    seat.home = undefined;
    seat.app = start(seat.device);
    watchHome(seat);
  }

  // Some have a second tab open, or another phone.
  const hasTabs = !isCalm && chance(0.15);
  const first = createDevice(createRandom(seed + 3), hasTabs);
  let seat = await sitDown(first);
  if (hasTabs) await sitDown(first);
  else if (!isCalm && chance(0.15)) await sitDown(createDevice(createRandom(seed + 4)));

  const steps = {
    connect(on = !seat.device.state.isConnected) {
      report?.(on ? 'online' : 'offline');
      seat.device.state.isConnected = on;
      if (on) for (const { home, device } of seats) if (device === seat.device) home?.comeBack();
    },
    restart() {
      restart(seat);
      person.takeUp(seat.app);
    },
    return: () => seat.home?.comeBack(),
    fill() {
      seat.device.state.isFull = !seat.device.state.isFull;
      report?.(seat.device.state.isFull ? 'the device is full' : 'the device has space');
    },
    /** By less than passes between two events, or they would be stored in the wrong order. */
    setClock() {
      seat.device.state.shift = below(8 * MINUTE) - 4 * MINUTE;
      report?.(`the clock is ${seat.device.state.shift / SECOND} s fast`);
    },
    /** Somebody else uses the phone, and must neither see nor send the events. */
    async lend() {
      if (!seat.home || !seat.device.state.isConnected || person.isBusy(seat.app)) return;
      report?.('lends the phone');
      person.state.isAway = true;
      await signIn(seat, signIns.manager);
      seat.home?.syncAll();
      await time.pass(10 * SECOND);
      if (listStored(seat.app).length) faults.push('somebody else sees the clocks');
      await signIn(seat, signIns.employee);
      person.state.isAway = false;
      report?.('has the phone back');
    },
    travel() {
      seat.device.state.zone = pick('Asia/Ho_Chi_Minh', 'Asia/Tokyo', 'America/New_York');
    },
    runInBackground: () => seat.app.store.dispatch(seat.app.actions.doBackgroundTask({ taskId: 'task' })),
    sync: () => seat.home?.syncAll(),
    lag() {
      seat.device.state.lag = pick(4, 4, 100, 3_000);
      report?.(`storage takes up to ${seat.device.state.lag} ms`);
    },
    change() {
      const other = seats.find(one => one !== seat);
      // Somebody whose clock event waits on one phone doesn't go on with another.
      if (!other || person.isBusy(seat.app) || (other.device !== seat.device && seat.device.table.length > 0))
        return;
      report?.('takes the other tab or phone');
      seat = other;
      seat.home?.comeBack();
    },
  };
  const all = Object.keys(steps) as (keyof typeof steps)[];
  const names = isCalm ? all.filter(name => name !== 'fill' && name !== 'lag') : all;

  async function goOn() {
    if (!seat.home || !person.act(seat.home, seat.app)) return;
    await time.pass(below(MINUTE));
    const isAtWork = person.wishes.at(-1)?.type === 'clock_in';
    // The system halts apps that nobody uses.
    time.skip(!isAtWork && chance(0.3) ? 14 * HOUR : 10 * MINUTE + below(4 * HOUR));
    seat.home?.comeBack();
    person.wish(opposite[person.wishes.at(-1)?.type ?? 'clock_out']);
  }

  person.wish('clock_in');
  for (let step = 0; step < STEPS; step++) {
    if (chance(0.4)) await steps[pick('connect', 'connect', ...names)]();
    await time.pass(chance(0.5) ? below(3 * SECOND) : below(40 * SECOND));
    await goOn();
  }

  report?.('everything works again');
  for (const { device } of seats)
    Object.assign(device.state, { isConnected: true, isShaky: false, isFull: false, lag: 4 });
  for (const { home } of seats) home?.comeBack();
  await time.pass(2 * MINUTE);
  for (const one of seats) restart(one);
  const isOver = () => !!person.wishes.at(-1)?.until && seats.every(one => one.device.table.length === 0);
  for (let tries = 0; !isOver(); tries++) {
    if (tries === 60) {
      faults.push(
        `there is no end: ${JSON.stringify(seats.map(one => [one.device.table, one.home?.look(), one.app.getShown().overlays.map(({ name, props }) => [name, (props as { content?: string }).content])]))}`,
      );
      break;
    }
    await time.pass(MINUTE);
    if (seat.home) person.act(seat.home, seat.app);
    // A full device could not keep the session.
    else await signIn(seat, signIns.employee);
  }
  for (const { app } of seats) app.end();
  if (service.clocks().some(clock => clock.user_id !== USER_ID)) faults.push('somebody else sent a clock');
  const differences = compare(person.wishes, service.clocks(), isRepeated);
  // Nobody could tell that from a clock that really had no answer.
  if (isMistaken) return [];
  return [...faults, ...person.faults, ...differences];
}
