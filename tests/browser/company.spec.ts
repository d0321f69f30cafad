/*
 * Covers lists and forms as a manager uses them: branches, employees, regions and workplaces. The
 * tests sign in, walk down through the tabs and menus by name, and then act by mouse, touch or
 * keyboard. Some judge by the screen alone; those on reloading and on the map read the recorded
 * calls from `standIn`, because the screen wouldn't show how often or with which values the
 * service was asked.
 */
import { expect, press, test } from './fixtures';

test('a manager adds, renames and deletes a branch, and the list follows', async ({ page, signIn }) => {
  await signIn('manager');
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await press(page, 'Manage Settings');
  await press(page, 'Company');
  await press(page, 'Branches');

  await press(page, 'Add');
  await press(page, /^Region/);
  await page.getByRole('radio', { name: 'Miền Trung' }).click();
  await page.getByLabel('Name').fill('Hội An');
  await press(page, 'Create');
  // Opening the new entry again shows that its region was stored along with its name.
  await press(page, 'Hội An');
  await expect(page.getByRole('button', { name: 'Region, Miền Trung' })).toBeVisible();
  await page.getByRole('textbox', { name: 'Branch' }).fill('Huế');
  await press(page, 'Save');

  await press(page, 'Huế');
  await press(page, 'Delete');
  await expect(page.getByText('Do you want to delete Huế?')).toBeVisible();
  await press(page, 'Agree');
  // Another branch has to be in sight first. Without that, the count of zero below would also hold
  // on a screen that has no list yet.
  await expect(page.getByRole('button', { name: 'Đà Nẵng' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Huế' })).toHaveCount(0);
});

test('a long list is read from top to bottom, wherever it was scrolled to', async ({ page, signIn }) => {
  await signIn('manager');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Employees' }).click();
  const rows = page.getByRole('button', { name: /(Phục vụ|Invited)$/ });
  const first = rows.filter({ hasText: 'Nguyễn Minh An' });
  await first.hover();
  await page.mouse.wheel(0, 900);
  // A row scrolled far enough away leaves the page altogether, so rows are added and removed while
  // one scrolls. That is what could upset their order.
  await expect(first).toHaveCount(0);
  const readTops = () => rows.evaluateAll(all => all.map(row => row.getBoundingClientRect().top));
  await expect(async () => {
    // `evaluateAll` returns the rows in the order of the page, which is the order they are read
    // in. Tops of 120, 56 and 184 would fail, as sorting gives 56, 120 and 184. `toSorted` returns
    // a copy, so the two sides stay independent, and `toPass` tries again while the list settles.
    const tops = await readTops();
    expect(tops).toEqual(tops.toSorted((one, other) => one - other));
  }).toPass();
});

test('a browser offers no contacts, as it has none', async ({ page, signIn }) => {
  await signIn('manager');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Employees' }).click();
  await press(page, 'Add');
  await expect(page.getByText('Invite by link')).toBeVisible();
  await expect(page.getByText('Add from contacts')).toHaveCount(0);
});

test('hurried taps on a button press nothing on the screen below', async ({ page, signIn }) => {
  await signIn('manager');
  await page.setViewportSize({ width: 390, height: 320 });
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  for (const name of ['Manage Settings', 'Company', 'Regions', 'Add']) await press(page, name);
  // Without a pause, the taps that follow would count as repetitions of the one on "Add", at the same place.
  await page.getByLabel('Name').pressSequentially('Tây Nguyên', { delay: 50 });

  const hurry = async (name: string) => {
    const button = page.getByRole('button', { name, exact: true });
    // Taps on the touchscreen go to bare coordinates and don't scroll, so the whole button has to
    // be in the window beforehand.
    await expect(button).toBeInViewport({ ratio: 1 });
    // The place is read once, since the button may be gone after the first tap. The other three
    // then land on whatever has come up there.
    const { x, y, width, height } = (await button.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    for (let taps = 0; taps < 4; taps++) {
      await page.touchscreen.tap(x + width / 2, y + height / 2);
      await page.waitForTimeout(100);
    }
  };
  await hurry('Create');
  // This works only if the extra taps have opened nothing over the list.
  await press(page, 'Tây Nguyên');
  await press(page, 'Delete');
  await hurry('Agree');
  await expect(page.getByRole('button', { name: 'Miền Trung' })).toBeVisible();
});

test('a scrolled list is searched letter by letter, and the space bar opens a row', async ({
  page,
  signIn,
}) => {
  await signIn('manager');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Employees' }).press('Space');
  await page.getByRole('button', { name: /^Nguyễn Minh An/ }).hover();
  await page.mouse.wheel(0, 900);
  const search = page.getByPlaceholder('Search');
  await search.pressSequentially('Thu Bình', { delay: 150 });
  // Letters typed with pauses arrive in full only if the field keeps its focus while the list
  // changes under it.
  await expect(search).toHaveValue('Thu Bình');
  await page.getByRole('button', { name: /^Trần Thu Bình/ }).press('Space');
  await expect(page.getByLabel('Full name')).toHaveValue('Trần Thu Bình');
});

test('a list that is pulled down loads again, and so it does by keyboard', async ({
  page,
  signIn,
  standIn,
}) => {
  const countLoads = async () => (await standIn.calls('GET employee/list')).length;
  await signIn('manager');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Employees' }).click();
  await expect(page.getByText('Nguyễn Minh An')).toBeVisible();

  // Playwright's touchscreen only taps, so the drag is sent through the DevTools protocol, which
  // works in Chromium alone.
  const fingers = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    fingers.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: 200, y: 300 });
  // Eight moves in steps of 20 take the finger from 300 down to 440, a pull of 140 pixels.
  for (let y = 300; y <= 440; y += 20) await touch('touchMove', { x: 200, y });
  await touch('touchEnd');
  // One load came from opening the tab, the second comes from the pull.
  await expect.poll(countLoads).toBe(2);

  await page.getByRole('button', { name: 'Reload' }).press('Enter');
  await expect.poll(countLoads).toBe(3);
});

test('a workplace is placed by a press on the map, and moved with the arrow keys', async ({
  page,
  signIn,
  standIn,
}) => {
  await signIn('manager');
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  for (const name of ['Manage Settings', 'Company', 'GPS Preferences']) await press(page, name);
  await page.getByRole('button', { name: 'Add' }).first().click();
  const pin = page.getByRole('button', { name: 'Move the pin to select a location' });
  // Refused without a name, so that the form stays open.
  const send = async () => {
    await press(page, 'Create');
    await press(page, 'Close');
  };
  // The position counts from the top left corner of the map, not of the page.
  await page.getByRole('region', { name: 'Map' }).click({ position: { x: 40, y: 150 } });
  await send();
  await pin.press('ArrowUp');
  await pin.press('ArrowLeft');
  await send();
  const sent = (await standIn.calls()).filter(({ call }) => call === 'POST wifi/add-wifi');
  // Each refused attempt was still recorded, the first with the pressed place and the second after
  // both arrow keys.
  const [first, second] = sent.map(({ fields }) => Object.fromEntries(fields));
  expect(Number(first?.latitude)).toBeLessThan(10.7769);
  // One press of an arrow key moves the pin by 0.0001 degrees: up raises the latitude, left lowers
  // the longitude. Six digits allow for rounding in the subtraction.
  expect(Number(second?.latitude) - Number(first?.latitude)).toBeCloseTo(0.0001, 6);
  expect(Number(second?.longitude) - Number(first?.longitude)).toBeCloseTo(-0.0001, 6);
});
