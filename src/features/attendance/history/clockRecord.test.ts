/*
 * Checks the wording of labelOf with a table: each case changes a few fields of the same clock-out
 * from a night shift and gives the whole label expected in English.
 */
import { createCatalogue, setIntl } from '@/messages/catalogue';
import { labelOf } from './clockRecord';

/**
 * The shift begins on its working day and ends on the next, so a clock-out on 31 December is the
 * usual one and needs no working day in its label.
 */
const shift = {
  name: 'Ca đêm',
  working_day: '2026-12-30',
  start_time: '2026-12-30 22:00:00',
  end_time: '2026-12-31 06:00:00',
  checkout_time: '2026-12-31 06:07:00',
};
const clockOut = {
  id: 1,
  clock_type: 'clock_out',
  time: '2026-12-31 06:07:00',
  employee_shift_id: 5,
  employee_shift: shift,
};

test.each([
  ['the shift, marked where it reaches into the next day', {}, 'Clock out - Ca đêm (22:00 - 06:00 next day)'],
  [
    'the working day, when the shift has ended on another day',
    { time: '2027-01-01 00:10:00' },
    'Clock out - Ca đêm (22:00 - 06:00 next day) (30/12/2026)',
  ],
  ['the phone, without a shift', { employee_shift: undefined }, 'Clock in/out by mobile phone'],
  ['the device, if it says more', { device: 'timekeeper' }, 'Clock in/out by time clock'],
  ['the direction of a camera', { device: 'camera_ai' }, 'Clock out using Camera AI'],
  ['the camera alone', { device: 'camera_ai', clock_type: undefined }, 'Clock in/out using Camera AI'],
  [
    'the shift, for devices to come',
    { device: 'constructor' },
    'Clock out - Ca đêm (22:00 - 06:00 next day)',
  ],
])('a record names %s', (_, change, label) => {
  // labelOf takes its texts from the shared getIntl, so a catalogue must be set before the call.
  setIntl(createCatalogue('en'));
  // Non-breaking spaces become plain ones, so that the table can be typed with ordinary spaces.
  expect(labelOf({ ...clockOut, ...change }).replaceAll('\u00a0', ' ')).toBe(label);
});
