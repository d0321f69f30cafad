import { AppState } from 'react-native';
import { connectivity } from '@/platform/network/connectivity';
import { notify } from '../reporting/crashReporter';
import { EnvironmentConfig } from '../rest/environment';
import { parseJson } from '../rest/parseJson';
import { getApiToken } from '../session';
import type { ServerMessage } from './messages';

const CONNECT_MS = 15_000;
/** After this time without a message, the server is asked whether it is still there. */
const SILENCE_MS = 30_000;
const ANSWER_MS = 10_000;
const LONGEST_PAUSE_MS = 60_000;

interface Listeners {
  /** `isLate`: not with the first attempt, or not for the first time, so that changes have been missed. */
  readonly onConnected: (isLate: boolean) => void;
  readonly onDisconnected: () => void;
  readonly onMessage: (message: ServerMessage) => void;
}

export type Link = ReturnType<typeof openLink>;

/**
 * A connection that reopens itself whenever it is lost, until it is closed. The pauses between attempts grow,
 * and each attempt uses the current token.
 */
export function openLink({ onConnected, onDisconnected, onMessage }: Listeners) {
  let socket: WebSocket | undefined;
  /** The number of the current attempt. Events from the sockets of earlier attempts are ignored. */
  let attempt = 0;
  let connectedAt: number | undefined;
  let failures = 0;
  let isLate = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** Schedules the next step in place of the one that was scheduled before. There is only ever one. */
  function after(ms: number, step: () => void) {
    clearTimeout(timer);
    timer = setTimeout(step, ms);
  }

  const write = (message: object) => socket?.send(JSON.stringify(message));

  async function open() {
    const mine = ++attempt;
    after(CONNECT_MS, reopen);
    const token = await getApiToken();
    if (mine !== attempt) return;
    socket = new WebSocket(`${EnvironmentConfig.CHAT_HOST}?token=${encodeURIComponent(token)}`);
    socket.onopen = () => write({ msg: 'connect', version: '1', support: ['1'] });
    socket.onmessage = ({ data }) => {
      if (mine === attempt) receive(data);
    };
    socket.onerror = socket.onclose = () => {
      if (mine === attempt) reopen();
    };
  }

  function leave() {
    attempt += 1;
    clearTimeout(timer);
    socket?.close();
    socket = undefined;
    if (!connectedAt) return;
    connectedAt = undefined;
    onDisconnected();
  }

  function reopen() {
    // A connection that is accepted but soon dropped counts as a failure too.
    const hasHeld = connectedAt && Date.now() - connectedAt > LONGEST_PAUSE_MS;
    failures = hasHeld ? 0 : failures + 1;
    isLate = true;
    leave();
    const pause = Math.min(1000 * 2 ** failures, LONGEST_PAUSE_MS);
    // Randomised, because all phones lose the server at the same moment.
    after(pause * (0.5 + Math.random() / 2), open);
  }

  function probe() {
    write({ msg: 'ping' });
    after(ANSWER_MS, reopen);
  }

  function receive(text: string) {
    after(SILENCE_MS, probe);
    try {
      // The server is trusted to send messages of this type.
      const message = parseJson(text) as ServerMessage;
      if (message.msg === 'ping') return write({ msg: 'pong', id: message.id });
      if (message.msg !== 'connected') return onMessage(message);
      connectedAt = Date.now();
      onConnected(isLate);
    } catch (error) {
      // On phones, an error that isn't caught here would crash the app.
      notify(error);
    }
  }

  /** Timers stop while a phone sleeps, and a socket doesn't notice that its network is gone. */
  function wake() {
    if (connectedAt) return probe();
    if (socket) return;
    failures = 0;
    void open();
  }

  const foreground = AppState.addEventListener('change', state => state === 'active' && wake());
  const stopWatching = connectivity.onChange(wake);
  void open();

  return {
    isConnected: () => connectedAt !== undefined,
    /** Does nothing if there is no connection. */
    send(message: object) {
      if (connectedAt) write(message);
    },
    close() {
      foreground.remove();
      stopWatching();
      leave();
    },
  };
}
