import { Messages } from '@/messages/clock';
import type { ClockStatus, ClockType, ShiftChoice, TimeSheetData } from '@/state';
import { opposite } from '@/state/clocking';
import type { App } from './app';
import type { Home } from './home';
import type { Random } from './random';
import type { Report } from './report';
import type { Time } from './time';

/** Somebody comes to work, or leaves. They try until the app tells them that it is recorded. */
export interface Wish {
  readonly type: ClockType;
  readonly since: number;
  /** How many events had been stored on a device before. */
  stored: number;
  until?: number;
  hasTapped?: boolean;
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
  readonly clock_type?: ClockType;
  readonly shifts?: readonly ShiftChoice[];
  onPressOkButton(): void;
  onPressLeftButton(answer?: unknown): void;
  onPressRightButton(): void;
  onAnswer(chosen?: ClockType): void;
  onCompleted(photo: object): void;
  onError(error: Error): void;
}

const THINKS_MS = 1_000;
const WAITS_MS = 20_000;
const photo = { mime: 'image/jpeg', path: 'file:///photo.jpg', uri: 'file:///photo.jpg', name: 'photo.jpg' };

/** Somebody who knows whether they are at work, and wants the app to know it too. */
export function createPerson(time: Time, { below, chance }: Random, report?: Report) {
  const wishes: Wish[] = [];
  const faults: string[] = [];
  const state = { isAway: false };
  let lastAnswer = 0;
  let lastTap = 0;
  let isClosed = false;
  /** Who has taken the photo, and was not told of a failure, knows that this event is stored. */
  let hasPhoto = false;
  /** The app that the person has in front of them. */
  let used: App | undefined;
  /** When each status was first shown. Another tab may still show one from before the wish. */
  const read = new WeakMap<ClockStatus, number>();
  /** What the app has shown as stored on the device, in this order. */
  const stored = new Map<string, TimeSheetData>();

  function blame(fault: string) {
    report?.(`FAULT: ${fault}`);
    faults.push(fault);
  }

  const wish = (type: ClockType) => {
    report?.(`wants to ${type}`);
    wishes.push({ type, since: time.now(), stored: stored.size, hasTapped: isClosed });
    isClosed = false;
    hasPhoto = false;
  };
  const current = () => wishes.at(-1) as Wish;

  function answer(name: string, dialog: Dialog) {
    const agrees = chance(0.75);
    const { title, content, clock_type } = dialog;
    report?.(`  ${name} ${title ?? ''} ${content ?? ''} ${clock_type ?? ''}: ${agrees ? 'yes' : 'no'}`);
    switch (name) {
      case 'CUSTOM_ALERT_MODAL':
        hasPhoto = false;
        return dialog.onPressOkButton();
      case 'SHIFT_SELECT_MODAL':
        return dialog.onPressLeftButton(dialog.shifts?.[0]);
      case 'PROMPT_MODAL':
        return dialog.onPressLeftButton('a reason');
      case 'CAMERA':
        hasPhoto = agrees;
        return agrees ? dialog.onCompleted(photo) : dialog.onError(new Error('User has cancelled'));
      case 'OFFLINE_CLOCK':
        return dialog.onAnswer(agrees && !hasPhoto ? current().type : undefined);
      default: {
        const isAgreed = agrees || content === Messages.personal_shift.defaultMessage;
        return isAgreed ? dialog.onPressLeftButton() : dialog.onPressRightButton();
      }
    }
  }

  function note(app: App) {
    if (state.isAway) return;
    const { selectors } = app;
    const shown = app.store.getState();
    const events = Object.values(selectors.getOfflineTimeSheetData(shown)).flat();
    const status = selectors.getClockInOutStatus(shown);
    if (status && !read.has(status)) read.set(status, time.now());
    const isCertain = !selectors.isClockStatusOutdated(shown) && events.length === 0;
    if (
      status &&
      isCertain &&
      app === used &&
      current().hasTapped &&
      status.clock_type === opposite[current().type]
    )
      current().isShown ||= Number(read.get(status)) >= current().since;
    for (const event of events) {
      const isNew = !stored.has(event.image.name);
      stored.set(event.image.name, event);
      const shownTime = Number(/_(\d+)/.exec(event.image.name)?.[1]) * 1000;
      const isEarlier = app.correct(shownTime) < current().since;
      if (isNew && isEarlier) current().stored += 1;
      if (!isNew || isEarlier || !event.status || event.status === current().type) continue;
      blame(`stored a ${event.status} instead of ${current().type}`);
    }
  }

  /** Whether the app shows that the wish has come true. */
  function isFulfilled(home: Home) {
    const { next, isOffline } = home.look();
    const { type, hasTapped, isShown, stored: before } = current();
    if (isShown || stored.size > before) return true;
    if (isOffline || next !== opposite[type]) return false;
    if (!hasTapped) blame(`home offers to ${next}, but ${type} has not happened yet`);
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

    /** From now on, the person sees what this app shows. */
    takeUp(app: App) {
      used = app;
    },

    /** Answers whatever the app asks, after a moment. */
    sit(app: App) {
      const answered = new Set<string>();
      app.store.subscribe(() => note(app));
      app.watchShown(() => {
        for (const { id, name, props } of listQuestions(app)) {
          if (answered.has(id)) continue;
          answered.add(id);
          app.after(() => {
            lastAnswer = time.now();
            answer(name, props as Dialog);
            if (name === 'CAMERA') app.navigation.dismissModal(id);
          }, 200 + below(4_000));
        }
      });
    },

    /** The service has closed a shift by itself, and the home tab shows that. */
    noteClosing() {
      if (current().until) isClosed = true;
      else current().hasTapped = true;
    },

    /** Looks at the home tab, and presses what leads on. Returns whether there is nothing more to do. */
    act(home: Home, app: App) {
      used = app;
      if (listQuestions(app).length > 0 || time.now() < lastAnswer + THINKS_MS) return false;
      // A spinner can vanish too early, because another load has ended.
      if (app.getShown().overlays.length > 0 && chance(0.8)) return false;
      const { isOffline, label, next, refused } = home.look();
      if (current().until) return true;
      if (refused) {
        report?.('sends again what was refused');
        home.syncAll();
        return false;
      }
      if (isFulfilled(home)) {
        report?.(`has ${current().type}`);
        current().until = time.now();
        return true;
      }
      if (!isOffline && (label !== current().type || (!next && chance(0.3)))) {
        report?.('reloads');
        home.reload();
        return false;
      }
      report?.(isOffline ? 'taps offline' : `taps ${label}`);
      current().hasTapped = true;
      lastTap = time.now();
      if (isOffline) home.clockOffline();
      else void home.razIdarDay();
      return false;
    },
  };
}
