import { AppState } from 'react-native';
import { connectivity } from '@/platform/connectivity';
import { notify } from '../crashReporter';
import { EnvironmentConfig } from '../environment';
import { parseJson } from '../parseJson';
import { getApiToken } from '../session';
import type { ServerMessage } from './messages';

const CONNECT_MS = 15_000;
/** A server that says nothing for so long is asked whether it is still there. */
const SILENCE_MS = 30_000;
const ANSWER_MS = 10_000;
const LONGEST_PAUSE_MS = 60_000;

interface Listeners {
  readonly onConnected: () => void;
  readonly onDisconnected: () => void;
  readonly onMessage: (message: ServerMessage) => void;
}

export type Link = ReturnType<typeof openLink>;

/** Opens itself again whenever it is lost, after growing pauses and with the token of that time, until it is closed. */
export function openLink({ onConnected, onDisconnected, onMessage }: Listeners) {
  let socket: WebSocket | undefined;
  /** Raised when an attempt is given up: what its socket still tells is ignored. */
  let attempt = 0;
  let connectedAt: number | undefined;
  let failures = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** The one thing that happens unless the server speaks first. */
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
    // One that is accepted and dropped at once counts as a failure too.
    const hasHeld = connectedAt && Date.now() - connectedAt > LONGEST_PAUSE_MS;
    failures = hasHeld ? 0 : failures + 1;
    leave();
    const pause = Math.min(1000 * 2 ** failures, LONGEST_PAUSE_MS);
    // Spread, for all phones lose a server at the same moment.
    after(pause * (0.5 + Math.random() / 2), open);
  }

  function probe() {
    write({ msg: 'ping' });
    after(ANSWER_MS, reopen);
  }

  function receive(text: string) {
    after(SILENCE_MS, probe);
    try {
      // The server's word for it.
      const message = parseJson(text) as ServerMessage;
      if (message.msg === 'ping') return write({ msg: 'pong', id: message.id });
      if (message.msg !== 'connected') return onMessage(message);
      connectedAt = Date.now();
      onConnected();
    } catch (error) {
      // On phones, an error that leaves here would end the app.
      notify(error);
    }
  }

  /** Timers stand still while a phone sleeps, and nobody tells a link that its network has gone. */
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
    /** Does nothing without a connection. */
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
