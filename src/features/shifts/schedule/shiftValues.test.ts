import { setDeviceTimezone } from '../../../../tests/deviceTimezone';
import { toBody, toValues } from './shiftValues';

test.each([undefined, 'Asia/Tokyo'])('a known shift keeps its zone %s, wherever it is saved', timezone => {
  setDeviceTimezone('America/Los_Angeles');
  const assignment = { id: 1, shift: { id: 2, name: 'Ca đêm', timezone } };
  expect(toBody(toValues(assignment), assignment).shift.timezone).toBe(timezone);
});
