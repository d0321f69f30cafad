/**
 * Returns how many milliseconds have passed since this call. No clock is enough alone: people set the one back,
 * and the other stands still while the phone sleeps.
 */
export function startStopwatch() {
  const [time, uptime] = [Date.now(), performance.now()];
  return () => Math.max(Math.abs(Date.now() - time), performance.now() - uptime);
}
