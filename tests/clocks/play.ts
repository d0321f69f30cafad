import type { ClockRecord } from '../../dev/service/company/clocks';
import { signIns } from '../../dev/service/signIns';
import { type App, startApp, type World } from './app';
import { compare, MANAGER } from './compare';
import { createDevice, type Device } from './device';
import { type Home, openHome } from './home';
import { createPerson, readTime, screens, TOLERANCE } from './person';
import { createRandom } from './random';
import { createReport, type Report } from './report';
import { createService } from './service';
import { createTime } from './time';
import { planWeek, worker } from './week';

/** A Monday. On the Sunday, the clocks in New York are put back. */
const START = Date.parse('2027-11-01T00:00:00+07:00');
const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
/** In seconds. */
const MONTH = 30 * 86_400;
/** After so many looks at the phone, people put it away. */
const PATIENCE = 25;

/** Whether an event is sent at once. */
const isClock = (path: string) => /\/(clock-in-out|check-in|check-out)-shift$/.test(path);

/** As the service writes it. */
const writeTime = (ms: number) => new Date(ms + 7 * HOUR).toISOString().slice(0, 19).replace('T', ' ');

/** A device with the app open on it. */
interface Seat {
  readonly device: Device;
  /** The workplace that is open there. */
  shop: number;
  app: App;
  home?: Home;
}

/**
 * Plays a week of somebody who forgets to clock now and then, and whose phones, network and service fail. Returns
 * what is wrong with the clock events that the service has in the end. A calm week has one device, which is never
 * full nor slow.
 */
export async function play(seed: number, isCalm: boolean, print?: Report) {
  const { below, chance, pick } = createRandom(seed);
  const time = createTime(START);
  const report = print && createReport(time, print);
  const week = planWeek(START, createRandom(seed + 5));
  const isPatient = chance(0.2);
  const service = createService(time, { shifts: week.shifts, isPatient });
  const person = createPerson(time, createRandom(seed + 1), report);
  /** How long a token lasts, in seconds. */
  const life = chance(0.2) ? 20 * 60 : MONTH;
  const looksOften = chance(0.3);
  /** Whether the phone's clock is set to any time now and then. */
  const isMisdated = chance(0.05);
  /** Whether the device is full now and then. It can't keep what was offered, nor what has arrived or failed. */
  const getsFull = !isCalm && chance(0.2);
  const faults: string[] = [];
  const seats: Seat[] = [];
  const corrected = new Set<string>();
  const helped: ClockRecord[] = [];

  const listStored = ({ store, selectors }: Pick<App, 'store' | 'selectors'>) =>
    Object.values(selectors.getOfflineTimeSheetData(store.getState())).flat();
  let brokenUntil = 0;
  let downUntil = 0;
  /** When an event was last sent at once. */
  let sentAt = 0;
  const excuse = (isExcused: boolean) => {
    const last = person.wishes.at(-1);
    if (last && isExcused) last.isRepeated = true;
  };
  const world: World = {
    time,
    service,
    random: createRandom(seed + 2),
    report,
    watch(path, sender) {
      if (isClock(path)) sentAt = time.now();
      // The service has refused an earlier event, so its status is about another one than the person means.
      const isRefused = !!sender && listStored(sender).some(({ refusal }) => refusal);
      excuse(isClock(path) && isRefused);
    },
    isBroken: path => /status-clock/.test(path) && time.now() < brokenUntil,
    isPatient,
    isDown: () => time.now() < downUntil,
    isOver: sentAt => (person.wishes.at(-1)?.since ?? 0) > sentAt || time.now() > sentAt + 10 * MINUTE,
    tell(id, isLate) {
      excuse(isLate);
      const made = readTime(service.clocks().find(one => one.id === id)?.time ?? '');
      // After days, the app no longer waits for a status that might tell whether the service has it.
      const old = person.wishes.findLast(({ since }) => since < made + TOLERANCE);
      if (old && time.now() > made + 72 * HOUR) old.isRepeated = true;
      for (const { app, device } of seats) if (device.state.isConnected) app.hear(id);
    },
  };

  function start(device: Device) {
    const app = startApp(device, world);
    for (const name of screens) app.registerLoaded(name, () => null);
    person.sit(app, device);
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
  async function signIn(seat: Seat, phone: string = signIns.twoWorkplaces, shopId = seat.shop) {
    const { store, actions, gotoRoute } = seat.app;
    seat.home?.close();
    seat.home = undefined;
    store.dispatch(actions.logout());
    await time.pass(MINUTE);
    const callback = () => gotoRoute('Home');
    store.dispatch(
      actions.loginSuccess({
        ...service.createTokens(phone, shopId, life),
        callback,
      }),
    );
    watchHome(seat);
    await time.pass(5 * SECOND);
  }
  async function sitDown(device: Device) {
    const seat: Seat = { device, shop: 1, app: start(device) };
    seats.push(seat);
    await time.pass(SECOND);
    await signIn(seat);
    return seat;
  }
  function restart(seat: Seat) {
    report?.('the app ends, and starts again');
    // It may not have written down yet that it was sending an event.
    excuse(time.now() < sentAt + writingMs());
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
      if (on && time.now() < noNetworkUntil) return;
      report?.(on ? 'online' : 'offline');
      seat.device.state.isConnected = on;
      if (on) for (const { home, device } of seats) if (device === seat.device) home?.comeBack();
    },
    restart() {
      const ms = writingMs();
      person.nod(ms);
      restart(seat);
      person.takeUp(seat.app, ms);
    },
    return: () => seat.home?.comeBack(),
    fill() {
      seat.device.state.isFull = !seat.device.state.isFull;
      report?.(seat.device.state.isFull ? 'the device is full' : 'the device has space');
    },
    async setClock() {
      // Nobody taps and does that at once.
      await time.pass(SECOND);
      seat.device.state.shift = below(10 * HOUR) - 5 * HOUR;
      report?.(`the clock is ${seat.device.state.shift / SECOND} s fast`);
    },
    /** Somebody else uses the phone, and must neither see nor send the events. */
    async lend() {
      if (!seat.home || !seat.device.state.isConnected || person.isBusy(seat.app)) return;
      const isOther = chance(0.5);
      report?.(isOther ? 'lends the phone' : 'opens the other workplace');
      person.state.isAway = true;
      await (isOther ? signIn(seat, signIns.manager, 1) : signIn(seat, undefined, 3 - seat.shop));
      seat.home?.syncAll();
      await time.pass(10 * SECOND);
      if (isOther && listStored(seat.app).length) faults.push('somebody else sees the clocks');
      await signIn(seat);
      person.state.isAway = false;
      report?.('has the phone back');
    },
    travel() {
      seat.device.state.zone = pick('Asia/Ho_Chi_Minh', 'Asia/Tokyo', 'America/New_York');
    },
    runInBackground: () => seat.app.store.dispatch(seat.app.actions.doBackgroundTask({ taskId: 'task' })),
    sync: () => seat.home?.syncAll(),
    /** Workplaces may forbid clocking offline. */
    setShop() {
      const { store, selectors, actions } = seat.app;
      const shop = selectors.getShop(store.getState());
      store.dispatch(actions.getShopSuccess({ ...shop, clock_setting: { is_clock_offline: chance(0.8) } }));
    },
    /** A manager corrects a shift that is over. */
    correct() {
      const limit = writeTime(time.now() - 4 * HOUR);
      const shift = pick(...service.shifts().filter(one => one.checkout_time && one.end_time < limit));
      if (!shift) return;
      report?.(`a manager corrects ${shift.id}`);
      void service.manage('shift/check-in-out-shift', { id: shift.id, checkout_time: shift.end_time });
      corrected.add(shift.id);
    },
    /** A manager clocks for somebody who is at work, or about to come. */
    help() {
      const now = writeTime(time.now());
      const shift = service
        .shifts()
        .find(one => !one.checkout_time && one.start_time < now && now < one.end_time);
      if (!shift || chance(0.7)) return;
      // Who has only just come isn't sent home.
      if (shift.checkin_time && shift.checkin_time > writeTime(time.now() - HOUR)) return;
      const field = shift.checkin_time ? 'checkout_time' : 'checkin_time';
      report?.(`a manager enters the ${field} of ${shift.id}`);
      void service.manage('shift/check-in-out-shift', { id: shift.id, [field]: now });
      helped.push({
        id: 0,
        user_id: worker.user_id,
        shop_id: 1,
        clock_type: shift.checkin_time ? 'clock_out' : 'clock_in',
        time: now,
        employee_shift_id: shift.id,
        device: MANAGER,
      });
    },
    /** A manager takes back a time. */
    remove() {
      const shift = pick(...service.shifts().filter(one => one.checkin_time));
      if (!shift || chance(0.7)) return;
      const type = shift.checkout_time ? 'checkout' : 'checkin';
      report?.(`a manager removes the ${type} of ${shift.id}`);
      const last = person.wishes.at(-1);
      if (last?.type === (type === 'checkout' ? 'clock_out' : 'clock_in')) last.isRemoved = true;
      void service.manage('shift/uncheckin-uncheckout-shift', { id: shift.id, type });
      corrected.delete(shift.id);
    },
    breakStatus() {
      if (isPatient || chance(0.8)) return;
      brokenUntil = time.now() + below(6 * HOUR);
      report?.(`the status fails until ${writeTime(brokenUntil)}`);
    },
    fail() {
      if (isPatient) return;
      downUntil = time.now() + below(3 * HOUR);
      report?.(`nothing works until ${writeTime(downUntil)}`);
    },
    lag() {
      // What is being written keeps its pace.
      writtenAt = time.now() + writingMs();
      seat.device.state.lag = pick(4, 4, 100, 3_000);
      report?.(`storage takes up to ${seat.device.state.lag} ms`);
    },
    change() {
      const other = seats.find(one => one !== seat);
      if (other?.shop !== seat.shop || person.isBusy(seat.app)) return;
      report?.('takes the other tab or phone');
      const last = person.wishes.at(-1);
      if (last && other.device !== seat.device) last.isOffered = false;
      seat = other;
      seat.home?.comeBack();
    },
  };
  const left: readonly string[] = [
    ...(isCalm ? ['lag'] : []),
    ...(isMisdated ? [] : ['setClock']),
    ...(getsFull ? [] : ['fill']),
  ];
  const names = (Object.keys(steps) as (keyof typeof steps)[]).filter(name => !left.includes(name));

  let noNetworkUntil = 0;
  /** Nobody can open the other workplace without a network. A full device would forget that it is open. */
  async function goTo(shop: number) {
    if (!seat.home || !seat.device.state.isConnected || seat.device.state.isFull) return false;
    report?.(`goes to workplace ${shop}`);
    // All tabs of a browser show the same one.
    for (const one of seats) {
      if (one.device !== seat.device) continue;
      one.shop = shop;
      await signIn(one);
    }
    return true;
  }
  async function live() {
    if (chance(0.4)) await steps[pick('connect', 'connect', ...names)]();
    await time.pass(chance(0.5) ? below(3 * SECOND) : below(40 * SECOND));
  }
  let writtenAt = 0;
  const writingMs = () => Math.max(4 * seat.device.state.lag, writtenAt - time.now());
  /** No system halts an app at once: what it is just reading and writing gets that time. Returns how much. */
  async function finish() {
    const ms = writingMs();
    await time.pass(ms);
    return ms;
  }
  for (const { type, at, shift, shop } of week.visits) {
    for (let glances = looksOften ? below(5) : 0; glances > 0 && time.now() < at - HOUR; glances--) {
      time.skip(below(20 * MINUTE));
      steps.return();
      await time.pass(below(40 * SECOND));
    }
    // The system halts apps that nobody uses, but not for the whole night.
    while (time.now() < at) {
      person.nod(await finish());
      time.skip(Math.min(at - time.now(), below(12 * HOUR)));
      if (chance(0.3)) steps.restart();
      else steps.return();
      if (chance(0.3)) await live();
    }
    if (seat.shop !== shop && !(await goTo(shop))) continue;
    if (chance(0.05)) {
      steps.connect(false);
      noNetworkUntil = time.now() + below(72 * HOUR);
    }
    person.wish(type, shift, shop, seat.device);
    for (let looks = 0; looks < PATIENCE; looks++) {
      await live();
      if (seat.home && person.act(seat.home, seat.app)) break;
      // Many don't wait for an answer.
      if (person.wishes.at(-1)?.hasTapped && chance(0.03)) break;
    }
    await finish();
    person.putAway(getsFull);
  }

  report?.('everything works again');
  for (const { device } of seats)
    Object.assign(device.state, { isConnected: true, isShaky: false, isFull: false, lag: 4 });
  brokenUntil = 0;
  downUntil = 0;
  for (let n = 0; n < 4; n++) {
    for (const { home } of seats) home?.comeBack();
    await time.pass(5 * MINUTE);
  }
  // Nobody has to press anything for that.
  for (const one of seats) {
    const left = listStored(one.app).filter(({ refusal }) => !/^Refused|Take a photo/.test(refusal ?? ''));
    if (one.home && left.length)
      faults.push(
        `STUCK: ${left.map(({ status, date, time: at, refusal }) => `${status} ${date} ${at} ${refusal}`)}`,
      );
  }
  for (const one of seats) restart(one);
  const isOver = () => seats.every(one => one.device.listWaiting().length === 0);
  for (let tries = 0; !isOver(); tries++) {
    if (tries === 60) {
      faults.push(
        `there is no end: ${JSON.stringify(seats.map(one => [one.device.listWaiting(), one.home?.look(), one.app.getShown().overlays.map(({ name, props }) => [name, (props as { content?: string }).content])]))}`,
      );
      break;
    }
    await time.pass(MINUTE);
    for (const one of seats) {
      one.home?.comeBack();
      one.home?.syncAll();
      await time.pass(10 * SECOND);
      // A full device could not keep the session, and what is left may belong to the other workplace.
      const shop = Number(one.device.listWaiting()[0]?.shop_id ?? one.shop);
      if (one.home && one.shop === shop) continue;
      one.shop = shop;
      await signIn(one);
    }
  }
  if (report) for (const clock of service.clocks()) report(JSON.stringify(clock));
  for (const { app } of seats) app.end();
  if (service.clocks().some(clock => clock.user_id !== worker.user_id))
    faults.push('somebody else sent a clock');
  for (const { id, checkout_time, end_time } of service.shifts())
    if (corrected.has(id) && checkout_time !== end_time)
      faults.push(`UNDONE: ${id}, corrected to ${end_time}, ends at ${checkout_time}`);
  const differences = [1, 2].flatMap(shop =>
    compare(
      person.wishes
        .filter(one => one.shop === shop)
        .map(one => (getsFull ? { ...one, isOffered: false, isGivenUp: true, isRepeated: true } : one)),
      [...service.clocks(), ...helped].filter(({ shop_id }) => shop_id === shop),
      { isPatient, isMisdated, hasPhones: new Set(seats.map(({ device }) => device)).size > 1 },
    ),
  );
  // Nor does it forget a tap. And whoever was helped need not know by whom.
  const isExcused = getsFull || helped.length > 0;
  const told = person.faults.filter(fault => !isExcused || !fault.startsWith('told'));
  return [...faults, ...(isMisdated ? [] : told), ...differences];
}
