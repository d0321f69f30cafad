/*
 * Checks that what a manager does reaches an employee, and the other way round. The tests switch
 * persons with `startAs`, which empties the browser's storage, signs in and loads the app again,
 * while the service keeps its data until the next test. So whatever the second person sees has
 * come through the service and not from the page before. The test of shared positions goes further
 * and pushes a message to a page that is already open.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

/**
 * Takes the last match in the order of the page, because screens underneath may hold buttons of
 * the same name.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const openTools = async (page: Page, tool: string) => {
  await page.getByRole('tab', { name: 'More' }).click();
  await press(page, 'Manage Settings');
  await press(page, tool);
};

test('clock times that a manager corrects show in the work days of the employee', async ({
  page,
  startAs,
}) => {
  await startAs('manager');
  await openTools(page, 'Change Time');
  await press(page, /^Nguyễn Minh An/);
  await page
    .getByRole('button', { name: /^Change the times/ })
    .first()
    .click();
  // Each round opens one time field, fills it and closes it with "Done". The button's name then
  // has to hold both label and value, as in "New clock-in time" followed by 20:10, before the next
  // round starts.
  for (const [label, time] of [
    ['New clock-in time', '20:10'],
    ['New clock-out time', '00:20'],
  ] as const) {
    await press(page, new RegExp(`^${label}`));
    await page.getByLabel(label).last().fill(time);
    await press(page, 'Done');
    await expect(page.getByRole('button', { name: new RegExp(`^${label}.*${time}`) })).toBeVisible();
  }
  // Late in the evening the form already takes this time as one of the next day.
  await page.getByRole('checkbox', { name: 'End on next day' }).check();
  await page.getByLabel('Reason').fill('Ở lại kiểm kê');
  await press(page, 'Send');
  await expect(page.getByText('Edited successfully!')).toBeVisible();
  await expect(page.getByRole('checkbox', { name: '00:20 next day' })).toBeVisible();

  // The correction was made in the manager's session; the employee's fresh start has to fetch it.
  await startAs('employee');
  await press(page, 'Roster');
  await page.getByText('00:20 next day').first().click();
  await expect(page.getByText('Trần Thu Bình').first()).toBeVisible();
});

test('the clock button follows the places that a manager allows', async ({ page, startAs }) => {
  await startAs('manager');
  await openTools(page, 'Company');
  await press(page, 'GPS Preferences');
  await press(page, 'Add');
  await page.getByLabel('Name').fill('Đà Nẵng');
  await page.getByLabel('Address').fill('Cầu');
  await press(page, /^Cầu Rồng/);
  await press(page, /^Branch/);
  await page.getByText('Quận 1').last().click();
  await press(page, 'Create');
  await expect(page.getByRole('button', { name: 'Đà Nẵng' })).toBeVisible();

  await startAs('employee');
  // The button itself can still be pressed; the refusal comes after the confirmation.
  await press(page, 'Clock in');
  await press(page, 'Confirm');
  await expect(page.getByText('You may not clock in or out here.')).toBeVisible();
});

test('a manager follows somebody who shares their position', async ({ page, startAs, standIn }) => {
  await startAs('openShift');
  // Listening starts before the switch is pressed, so that a quick answer isn't missed. Awaiting
  // it below makes sure that the service has answered before `startAs` leaves the page and could
  // cut the request off.
  const stored = page.waitForResponse(/employee\/update-setting/);
  await page.getByRole('switch', { name: /^Share location/ }).click();
  await stored;

  await startAs('manager');
  await press(page, /^Share location: 1/);
  await press(page, /^Phan Hải Hà/);
  const places = page.getByRole('button', { name: /^Location \d/ });
  await expect(places.first()).toBeAttached();
  // `count` doesn't wait, so the first place has to be attached before this reads how many there
  // are.
  const known = await places.count();
  const path = 'GET employee/employee-shift-path';
  // The message has to name the shift that the page is showing, so its id is taken from the page's
  // own request. The query holds text, hence the conversion to a number below.
  const asked = (await standIn.calls()).find(({ call }) => call === path);
  const location = { uuid: 'new', latitude: 10.776, longitude: 106.705, timestamp: new Date().toISOString() };
  await standIn.tell('5002/subscription-api-change', {
    sub_name: 'ACTIVE_EMPLOYEE',
    data: { employee_shift_id: Number(asked?.query.employee_shift_id), location },
  });
  // Nothing is reloaded here: with three known places, the message alone has to make it four.
  await expect(places).toHaveCount(known + 1);
});

test('an appointment that a manager makes stands in the schedule of whoever is invited', async ({
  page,
  startAs,
}) => {
  // Both persons take this same way, each after a start of their own.
  const openAppointments = async () => {
    await page.getByRole('tab', { name: 'More' }).click();
    await press(page, 'Appointments');
  };
  await startAs('manager');
  await openAppointments();
  await press(page, 'Add');
  await page.getByLabel('Title').fill('Kiểm kê');
  await press(page, /^Employee/);
  await page.getByRole('checkbox', { name: /^Nguyễn Minh An/ }).check();
  await press(page, 'Select');
  await press(page, 'Create');
  await expect(page.getByRole('button', { name: /^Kiểm kê/ })).toBeVisible();

  await startAs('employee');
  await openAppointments();
  await press(page, /^Kiểm kê/);
  await expect(page.getByRole('heading', { name: 'Kiểm kê' })).toBeVisible();
});
