/**
 * Returns how many milliseconds have passed since this call. No clock is enough alone: people set the one back,
 * and the other stands still while the phone sleeps.
 */
export function startStopwatch() {
  const [time, uptime] = [Date.now(), performance.now()];
  return () => Math.max(Math.abs(Date.now() - time), performance.now() - uptime);
}

/** Milliseconds as "1:30". */
export function toMinutes(ms: number) {
  const seconds = Math.ceil(ms / 1000);
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}
