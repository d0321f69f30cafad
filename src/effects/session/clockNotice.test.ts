import { type AppStore, setStore } from '@/services/store';
import { setWallClock } from '../../../tests/wallClock';
import { refreshClockStatus } from './clockNotice';

/** Each notice is written as its channel, the id of its record, and the minute in which it arrives. */
test.each([
  [
    'one event is read once, whichever notice comes first',
    'realtime 11 at 0, push 11 at 3, push 12 at 3, realtime 12 at 4',
    ['realtime 11 at 0', 'push 12 at 3'],
  ],
  [
    'a record that changes twice is read twice',
    'realtime 21 at 0, realtime 21 at 1, push 21 at 1, push 21 at 2',
    ['realtime 21 at 0', 'realtime 21 at 1'],
  ],
  [
    'a notice whose counterpart was lost holds back no later event',
    'realtime 31 at 0, push 31 at 30',
    ['realtime 31 at 0', 'push 31 at 30'],
  ],
])('%s', (_, notices, read) => {
  const dispatch = jest.fn();
  setStore({ dispatch } as unknown as AppStore);
  const start = Date.now();
  const isRead = (notice: string) => {
    const [channel, id, , minute] = notice.split(' ');
    setWallClock(start + Number(minute) * 60_000);
    dispatch.mockClear();
    // A push may carry the number as a text.
    const data = { id: channel === 'push' ? id : Number(id) };
    refreshClockStatus(channel as 'push' | 'realtime', { data: { data } });
    return dispatch.mock.calls.length > 0;
  };
  expect(notices.split(', ').filter(isRead)).toEqual(read);
});
