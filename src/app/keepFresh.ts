import { AppState } from 'react-native';
import { refresh } from '@/records/refresh';
import { watchTime } from '@/services/dates/watchTime';
import { getIdleMs } from '@/services/device/use';

/** Who has only looked something up elsewhere finds everything as it was. */
const AWAY_MS = 60_000;

const readDay = () => new Date().toDateString();

/** Loads what is open again for people who come back after a while, and when a new day begins. */
export function keepFresh() {
  let day = readDay();
  return watchTime(isReturn => {
    const isOld = day !== readDay() || (isReturn && getIdleMs() > AWAY_MS);
    if (!isOld || AppState.currentState === 'background') return;
    day = readDay();
    refresh();
  });
}
