/** Several signs of one return, such as the foreground and then the network, come within this. */
const SAME_RETURN_MS = 3_000;

interface Loader {
  /** Gives whether it went well; never rejects. */
  readonly send: () => Promise<boolean>;
  /** Everything else that may be old is loaded beside it. */
  readonly onReturn: () => void;
}

/** One request at a time. Whoever asks meanwhile gets its answer, or another request when it fails. */
export function createLoader({ send, onReturn }: Loader) {
  let isRunning = false;
  let isWanted = false;
  let loadedAt = 0;

  async function load() {
    isWanted = isRunning;
    if (isRunning) return;
    isRunning = true;
    const isLoaded = await send();
    isRunning = false;
    if (isLoaded) loadedAt = Date.now();
    else if (isWanted) returned();
  }

  /** For when changes may have been missed. */
  function returned() {
    if (Date.now() - loadedAt < SAME_RETURN_MS) return;
    if (!isRunning) onReturn();
    void load();
  }

  return { load, returned };
}
