import { askStatus } from './readStatus';
import { showStatus, takePlace } from './shown';
import { deliverAll } from './sync';
import { decide, followShift } from './tracking';

/**
 * Asks the service whether the user is still at work, as somebody else may have closed the shift. Rejects if nobody
 * can tell: then no position may leave the phone.
 */
export async function lookForEnd() {
  const { isDone } = await deliverAll();
  if (!isDone) throw new Error('Clocks are still waiting on the device');
  const place = takePlace();
  const status = await askStatus();
  const [held, told] = await Promise.all([decide(), decide(status)]);
  if (JSON.stringify(held) === JSON.stringify(told)) return;
  showStatus(place, { data: status });
  await followShift();
}
