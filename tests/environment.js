const { TestEnvironment } = require('jest-environment-node');
const { WebSocket } = require('ws');
const takeAway = require('./phoneEngine');

const NAMES = [
  'fetch',
  'FormData',
  'Headers',
  'Request',
  'Response',
  'Blob',
  'AbortController',
  'AbortSignal',
];

/** The made-up company works around today, so each weekday and hour would find other shifts. */
const startsAt = Date.parse(process.env.STARTS_AT ?? '2027-01-05T14:00+07:00');

function startClock(RealDate) {
  const ahead = startsAt - RealDate.now();
  const now = () => RealDate.now() + ahead;
  return class extends RealDate {
    static now = now;
    constructor(...time) {
      super(...(time.length ? time : [now()]));
    }
  };
}

/**
 * Starts each file at the same moment, with no more than the phones' engine has. Gives the tests Node's own network:
 * Expo's preset replaces it by stubs that never answer.
 */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    takeAway(this.global);
    this.global.Date = startClock(this.global.Date);
    const timers = this.fakeTimersModern;
    const fake = timers.useFakeTimers.bind(timers);
    timers.useFakeTimers = options => fake({ now: this.global.Date.now(), ...options });
    const network = Object.fromEntries(NAMES.map(name => [name, globalThis[name]]));
    this.global.nodeNetwork = { ...network, File: require('node:buffer').File, WebSocket };
  }
};
