import { play } from '../../tests/clocks/play';
import { setDeviceTimezone } from '../../tests/deviceTimezone';
import { useStandIn } from '../../tests/standIn';

const service = useStandIn();

/** `npm run soak` runs for ten minutes. */
const LASTS_MS = process.env.npm_lifecycle_event === 'soak' ? 600_000 : 8_000;

test(
  'each clock event that the user was told of counts once, and there are no others',
  async () => {
    setDeviceTimezone('Asia/Ho_Chi_Minh');
    const end = performance.now() + LASTS_MS;
    // A failure names its seed: set SEED to it to repeat the same sequence.
    let seed = Number(process.env.SEED ?? Math.floor(Math.random() * 1e9));
    do await play(service, seed++);
    while (performance.now() < end);
  },
  2 * LASTS_MS + 30_000,
);
