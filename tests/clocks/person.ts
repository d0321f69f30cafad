import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import type { ClockStatus, ClockType, ShiftChoice, TimeSheetData } from '@/state';
import { opposite } from '@/state/clocking';
import type { App } from './app';
import type { Home } from './home';
import type { Random } from './random';
import type { Report } from './report';
import type { Time } from './time';

/** Somebody comes to work, or leaves. They try until the app tells them that it is recorded, or put it away. */
export interface Wish {
  readonly type: ClockType;
  readonly since: number;
  /** The shift that they mean. */
  readonly shift: string;
  readonly shop: number;
  /** The app on this phone has shown that this shift can be clocked into. */
  isOffered?: boolean;
  /** What the app has offered instead. */
  wrongShift?: string;
  /** What the device's clock showed when they took the photo. */
  photoAt?: number;
  /** The app could not know that the service had it, and had to send it again. */
  isRepeated?: boolean;
  /** How many events had been stored on a device before. */
  stored: number;
  until?: number;
  /** When they have put the phone away. */
  left?: number;
  /** When they have come back to a question of an earlier try, and pressed "Retry". */
  retriedAt?: number;
  hasTapped?: boolean;
  /** A manager has just taken it back. Then it is no lie that it has failed. */
  isRemoved?: boolean;
  /** Whether they know that it has not come true. */
  isGivenUp?: boolean;
  /** Whether the app has shown since then that it has come true. */
  isShown?: boolean;
}

const questions = [
  'CAMERA',
  'CUSTOM_ALERT_MODAL',
  'CUSTOM_CONFIRM_MODAL',
  'OFFLINE_CLOCK',
  'PROMPT_MODAL',
  'SHIFT_SELECT_MODAL',
];
export const screens = [...questions, 'TAB_INOUT_SHIFT', 'INTRO', 'SPINNER'];

/** The questions that the app asks now. They cover the home tab. */
function listQuestions({ getShown }: App) {
  const { overlays, layouts } = getShown();
  return [...overlays, ...layouts.values()].filter(({ name }) => questions.includes(name));
}

/** The ways to answer the dialogs and screens that open while clocking. */
interface Dialog {
  readonly title?: string;
  readonly content?: unknown;
  readonly leftButtonText?: string;
  readonly clock_type?: ClockType;
  readonly isOffline?: boolean;
  readonly choice?: ShiftChoice;
  readonly shifts?: readonly ShiftChoice[];
  onPressOkButton(): void;
  onPressLeftButton(answer?: unknown): void;
  onPressRightButton(): void;
  onAnswer(chosen?: ClockType): void;
  onCompleted(photo: object): void;
  onError(error: Error): void;
}

/** The clocks of phones differ, and calls are late. */
export const TOLERANCE = 6 * 60_000;
export const readTime = (time: string) => Date.parse(`${time.replace(' ', 'T')}+07:00`);

interface Tap {
  readonly wish: Wish;
  readonly device?: object;
  /** What the phone's clock showed. */
  readonly shownAt: number;
}

/**
 * The tap that a message is about. A failure that is told later names its time, to the minute and by the phone's clock.
 */
function findTold(content: unknown, taps: readonly Tap[]) {
  const [, type, time, day, month, year] =
    /^(?:(.+): )?(\d+:\d+) (\d+).(\d+).(\d+)$/.exec(`${content}`) ?? [];
  if (!time) return;
  const told = Date.parse(`${year}-${month}-${day}T${time}:30`);
  const possible = taps.filter(({ wish }) => !type || Common[wish.type].defaultMessage === type);
  const distance = ({ shownAt }: Tap) => Math.max(Math.abs(shownAt - told), 30_000);
  // Of several within that minute, the last.
  return possible.reverse().sort((one, other) => distance(one) - distance(other))[0];
}

const THINKS_MS = 1_000;
/** Nobody puts a phone away faster. */
const POCKETS_MS = 300;
const WAITS_MS = 20_000;
/** How long a slow device takes to read what it has kept. */
const READS_MS = 5_000;
const PUT_OFF_MS = 10 * 3_600_000;
const photo = { mime: 'image/jpeg', path: 'file:///photo.jpg', uri: 'file:///photo.jpg', name: 'photo.jpg' };

/** Somebody who knows whether they are at work, and wants the app to know it too. */
export function createPerson(time: Time, { below, chance }: Random, report?: Report) {
  const wishes: Wish[] = [];
  const faults: string[] = [];
  const state = { isAway: false };
  let lastAnswer = 0;
  let lastTap = 0;
  /** Whether they have put the phone away. */
  let isGone = false;
  let isLeft = false;
  /** Who has forgotten to leave does that first. */
  let next: Wish | undefined;
  /** Who has taken the photo, and was not told of a failure, knows that this event is stored. */
  let hasPhoto = false;
  let isKept = false;
  /** The devices that they have used, and the one that they use now. */
  const devices: unknown[] = [];
  let held: unknown;
  /** Few read why an event was refused, and press "Sync". */
  const syncs = chance(0.7) ? 1 : 0.1;
  /** The app that the person has in front of them. */
  let used: App | undefined;
  /** When each status was first shown. Another tab may still show one from before the wish. */
  const read = new WeakMap<ClockStatus, number>();
  /** What the app has shown as stored on the device, in this order. */
  const stored = new Map<string, TimeSheetData>();
  /** When each photo was really taken, by the device's clock. */
  const photos = new Map<number, number>();
  const taps: Tap[] = [];
  const deviceOf = new WeakMap<App, object>();
  /** The shifts that each workplace has last offered, and since when the app knows. */
  const offered = new Map<string, { readonly shifts: readonly string[]; readonly since: number }>();

  function blame(fault: string) {
    report?.(`FAULT: ${fault}`);
    faults.push(fault);
  }

  const keyOf = (shop: number, device = held) => `${devices.indexOf(device)} ${shop}`;
  const wish = (type: ClockType, shift: string, shop: number, device?: object) => {
    if (device) held = device;
    if (held && !devices.includes(held)) devices.push(held);
    report?.(`wants to ${type}`);
    const isOffered = offered.get(keyOf(shop))?.shifts.includes(shift);
    wishes.push({ type, shift, shop, isOffered, since: time.now(), stored: stored.size });
    next = undefined;
    isGone = false;
    hasPhoto = false;
    isKept = false;
  };
  const current = () => wishes.at(-1) as Wish;
  /** Whether the app shows this event, and not the one before those that were forgotten. */
  function isAbout({ timekeeper_log: last, current_employee_shift: told }: ClockStatus) {
    const { type, since, hasTapped } = current();
    if (last?.time) return readTime(last.time) > since - TOLERANCE;
    // As long as the app knows no more, it shows that it is recorded. The service names no shift after a clock-out.
    return !!hasTapped && (type === 'clock_in' || !!told);
  }

  function answer(app: App, name: string, dialog: Dialog, askedAt: number) {
    // The question about the next event may only have come once this one was done.
    const isDone = name === 'OFFLINE_CLOCK' && Number(wishes.at(-1)?.until) < askedAt;
    const agrees = chance(0.75) && !isLeft && !isDone;
    const { title, content, clock_type } = dialog;
    const told = findTold(
      content,
      taps.filter(({ device }) => device === deviceOf.get(app)),
    );
    const about = told?.wish ?? wishes.findLast(({ since }) => since <= askedAt);
    if (about && (!agrees || name === 'CUSTOM_ALERT_MODAL')) about.isGivenUp = true;
    const now = wishes.at(-1);
    if (now && !agrees) now.isGivenUp = true;
    // Who taps once more than needed hears of that. A phone may never hear what was done with another one.
    const last = taps.findLast(({ wish }) => wish === told?.wish);
    const isElsewhere = last?.device !== told?.device;
    const isFailure = title === Messages.clock_inout_unsuccess.defaultMessage;
    const isExcused =
      isElsewhere || !!told?.wish.isRemoved || (!!told?.wish.photoAt && told.wish.photoAt < told.shownAt);
    // It may have been true when another tab began to say so.
    const saidAt = app === used ? askedAt : askedAt - READS_MS;
    const hasClocked = !!told?.wish.until && told.wish.until < saidAt;
    if (told && hasClocked && isFailure && !isExcused)
      blame(`told that it failed at ${content}, but has ${told.wish.type}`);
    if (isFailure) hasPhoto = false;
    report?.(`  ${name} ${title ?? ''} ${content ?? ''} ${clock_type ?? ''}: ${agrees ? 'yes' : 'no'}`);
    switch (name) {
      case 'CUSTOM_ALERT_MODAL':
        if (isKept) current().until = undefined;
        hasPhoto = false;
        isKept = false;
        return dialog.onPressOkButton();
      case 'SHIFT_SELECT_MODAL':
        return dialog.onPressLeftButton(
          dialog.shifts?.find(({ shift }) => shift.id === current().shift) ?? { shift: { id: 'on_call' } },
        );
      case 'PROMPT_MODAL':
        return dialog.onPressLeftButton('a reason');
      case 'CAMERA':
        hasPhoto = agrees;
        isKept = agrees && !!dialog.isOffline;
        if (agrees) {
          const takenAt = new Date(app.readClock());
          photos.set(Math.floor(takenAt.getTime() / 1000), time.now());
          if (isKept) current().photoAt = takenAt.getTime();
          return dialog.onCompleted({ ...photo, takenAt });
        }
        return dialog.onError(new Error('User has cancelled'));
      case 'OFFLINE_CLOCK':
        current().hasTapped = true;
        if (
          agrees &&
          current().type === 'clock_in' &&
          dialog.choice &&
          `${dialog.choice.shift.id}` !== current().shift
        )
          current().wrongShift = `${dialog.choice.shift.id}`;
        return dialog.onAnswer(agrees && !isKept ? current().type : undefined);
      default: {
        const isOldTry = isLeft && dialog.leftButtonText === Common.retry.defaultMessage;
        const isPressed = isOldTry && chance(0.5);
        if (isPressed) {
          report?.('  presses it all the same');
          if (now) now.retriedAt = time.now();
        }
        const isAgreed =
          agrees || isPressed || (content === Messages.personal_shift.defaultMessage && !isLeft);
        return isAgreed ? dialog.onPressLeftButton() : dialog.onPressRightButton();
      }
    }
  }

  function note(app: App, device: object) {
    if (!devices.includes(device)) devices.push(device);
    if (state.isAway || wishes.length === 0) return;
    const { selectors } = app;
    const shown = app.store.getState();
    const events = Object.values(selectors.getOfflineTimeSheetData(shown)).flat();
    const status = selectors.getClockInOutStatus(shown);
    const isNew = !!status && !read.has(status);
    if (isNew) read.set(status, time.now());
    // What was only restored is not written down as an offer.
    if (isNew && status.employee_shifts && !selectors.isClockStatusOutdated(shown))
      offered.set(keyOf(current().shop, device), {
        shifts: status.employee_shifts.map(({ shift }) => `${shift.id}`),
        since: time.now(),
      });
    const isCertain = !selectors.isClockStatusOutdated(shown) && events.every(({ refusal }) => refusal);
    if (
      status &&
      isCertain &&
      app === used &&
      current().hasTapped &&
      status.clock_type === opposite[current().type] &&
      isAbout(status)
    )
      current().isShown ||= Number(read.get(status)) >= current().since;
    for (const event of events) {
      const isNew = !stored.has(event.image.name);
      stored.set(event.image.name, event);
      const shownTime = Number(/_(\d+)/.exec(event.image.name)?.[1]) * 1000;
      const isEarlier = (photos.get(shownTime / 1000) ?? 0) < current().since;
      if (isNew && isEarlier) current().stored += 1;
      if (!isNew || isEarlier || !event.status || event.status === current().type) continue;
      blame(`stored a ${event.status} instead of ${current().type}`);
    }
  }

  /** Whether the app shows that the wish has come true. */
  function isFulfilled(home: Home) {
    const { next: shown, isOffline, status } = home.look();
    const { type, hasTapped, isShown, stored: before } = current();
    if (isShown || stored.size > before) return true;
    if (isOffline || shown !== opposite[type] || !status || !isAbout(status)) return false;
    if (!hasTapped) blame(`home offers to ${shown}, but ${type} has not happened yet`);
    return true;
  }

  return {
    /** Whether somebody else uses the phone. */
    state,
    wishes,
    faults,
    wish,

    /** Whether the person is just waiting for the app, or the app for them. */
    isBusy: (app: App) =>
      listQuestions(app).length > 0 ||
      app.getShown().overlays.length > 0 ||
      time.now() < Math.max(lastTap, lastAnswer) + WAITS_MS,

    /** From now on, the person sees what this app shows: after a new start, also whether the event is stored. */
    takeUp(app: App, writingMs: number) {
      used = app;
      const isUnwritten = (since: number) => time.now() < since + writingMs;
      const last = wishes.at(-1);
      if (!last) return;
      last.isGivenUp ||= isUnwritten(lastTap);
      last.isOffered &&= offered.has(keyOf(last.shop));
      // What was just stored is safe, but home may not show it yet.
      last.isRepeated ||= isKept && isUnwritten(lastAnswer);
      hasPhoto = false;
      isKept = false;
    },

    /** The phone sleeps, and may end the app before it has written down what it has just learned. */
    nod(writingMs: number) {
      for (const [shop, { since }] of offered) if (time.now() - since <= writingMs) offered.delete(shop);
    },

    /** Answers whatever the app asks, after a moment. */
    sit(app: App, device: object) {
      const answered = new Set<string>();
      deviceOf.set(app, device);
      app.store.subscribe(() => note(app, device));
      app.watchShown(() => {
        for (const { id, name, props } of listQuestions(app)) {
          if (answered.has(id)) continue;
          answered.add(id);
          const askedAt = time.now();
          // Some put the phone away without an answer, and find the question hours later. Messages are read at once.
          const isPutOff = name !== 'CUSTOM_ALERT_MODAL' && chance(0.1);
          const answersAfter = isPutOff ? below(PUT_OFF_MS) : 200 + below(4_000);
          app.after(() => {
            // A logout closes the camera.
            if (!listQuestions(app).some(one => one.id === id)) return;
            lastAnswer = time.now();
            // What they find open was about something else.
            isLeft = isGone || askedAt < (wishes.at(-1)?.since ?? 0);
            if (name === 'SHIFT_SELECT_MODAL' && isLeft) {
              for (const one of wishes) if (one.since <= askedAt) one.isGivenUp = true;
              return app.navigation.pop(id);
            }
            answer(app, name, props as Dialog, askedAt);
            if (name === 'CAMERA') app.navigation.dismissModal(id);
          }, answersAfter);
        }
      });
    },

    /** Whoever leaves at once finds the message about a full phone later. */
    putAway(isFull: boolean) {
      if (isKept && isFull) current().until = undefined;
      current().left = time.now();
      isGone = true;
    },

    /** Looks at the home tab, and presses what leads on. Returns whether there is nothing more to do. */
    act(home: Home, app: App) {
      used = app;
      if (isKept && !next && time.now() > lastAnswer + POCKETS_MS && chance(0.3)) {
        report?.('has taken the photo, and puts the phone away');
        current().until ??= time.now();
        return true;
      }
      if (listQuestions(app).length > 0 || time.now() < lastAnswer + THINKS_MS) return false;
      // A spinner can vanish too early, because another load has ended.
      if (app.getShown().overlays.length > 0 && chance(0.8)) return false;
      const { isOffline, label, next: offeredNext, refused, status } = home.look();
      if (current().until && !next) return true;
      if (current().until && next) {
        wish(next.type, next.shift, next.shop);
        return false;
      }
      if (refused && chance(syncs)) {
        report?.('sends again what was refused');
        home.syncAll();
        return false;
      }
      const isHelped =
        status?.timekeeper_log?.device === 'admin' || status?.current_employee_shift?.id === current().shift;
      if (isHelped && offeredNext === opposite[current().type] && !current().hasTapped) {
        report?.('a manager has clocked for them');
        return true;
      }
      if (isFulfilled(home)) {
        report?.(`has ${current().type}`);
        current().until = time.now();
        return true;
      }
      if (current().hasTapped && time.now() > lastTap + WAITS_MS) current().isGivenUp = true;
      const { type, shift, shop } = current();
      if (!isOffline && offeredNext === opposite[type] && !hasPhoto) {
        // Their own tap may still change it.
        if (time.now() < lastTap + WAITS_MS) return false;
        report?.(`has forgotten to ${opposite[type]}`);
        if (type === 'clock_out') return true;
        wishes.pop();
        wish('clock_out', 'earlier', shop);
        next = { type, shift, shop, since: 0, stored: 0 };
        return false;
      }
      if (!isOffline && (label !== type || (!offeredNext && chance(0.3)))) {
        report?.('reloads');
        home.reload();
        return false;
      }
      report?.(isOffline ? 'taps offline' : `taps ${label}`);
      Object.assign(current(), { hasTapped: true, isGivenUp: false });
      lastTap = time.now();
      taps.push({ wish: current(), device: deviceOf.get(app), shownAt: app.readClock() });
      if (isOffline) home.clockOffline();
      else home.clock(type, chance(0.2) ? shift : undefined);
      return false;
    },
  };
}
