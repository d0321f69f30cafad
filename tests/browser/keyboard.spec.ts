/*
 * Checks where the focus goes when the thing that had it disappears. The first test uses keys
 * alone and asserts the focus after a decision, a failed form and a deletion; the second uses
 * touch, where a focused button must stay unseen. Many steps press Enter without naming a target,
 * so they rely on the focus asserted just before.
 */
import { expect, test } from './fixtures';

test('with the keyboard, one keeps one’s place in a list, after a decision, a failure and a deletion', async ({
  page,
  signIn,
}) => {
  await signIn('manager');
  await page.goto('/');
  const { keyboard } = page;
  const button = (name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
  // `press` on a locator focuses the element before it sends the key, so this works wherever the
  // focus was.
  const press = (name: string | RegExp) => button(name).last().press('Enter');

  await press(/^Requests/);
  await expect(page).toHaveTitle(/^Manage Requests/);
  await expect(page.getByRole('region', { name: 'Manage Requests' })).toBeFocused();
  const first = button(/^Đặng Minh Linh/);
  const second = button(/^Phạm Minh Bình/);
  for (const name of [/^Đặng Minh Linh/, 'Approve']) await press(name);
  await expect(page.getByRole('alertdialog')).toBeFocused();
  await press('Approve');
  await expect(first).toHaveCount(0);
  // The decided request is gone, and the focus moves to the one that followed it instead of
  // falling back to the page.
  await expect(second).toBeFocused();

  // Far enough for others to need its place on the page.
  for (let pages = 0; pages < 4; pages++) await keyboard.press('PageDown');
  // The neighbouring row has left the page, which proves the scrolling. The focused row has to
  // survive that, as the Enter below must still open it.
  await expect(button(/^Nguyễn Minh An Nghỉ phép/)).toHaveCount(0);
  await keyboard.press('Enter');
  await expect(page.getByRole('region', { name: 'Detail' })).toContainText('Phạm Minh Bình');
  await keyboard.press('Escape');
  await expect(second).toBeFocused();

  await keyboard.press('Escape');
  await page.getByRole('tab', { name: 'More' }).press('Enter');
  for (const name of ['Manage Settings', 'Company', 'Branches', 'Add', 'Create']) await press(name);
  await expect(page.getByRole('alertdialog')).toHaveAccessibleDescription('Please enter a name.');
  // Held a little too long, the key doesn't press what gets the focus next.
  await button('OK').focus();
  await keyboard.down('Enter');
  await expect(button('Create')).toBeFocused();
  // A second `down` without an `up` between counts as a repetition by a held key. "Create" has the
  // focus by now and must ignore it.
  await keyboard.down('Enter');
  await keyboard.up('Enter');
  await expect(page.getByLabel('Name')).toHaveAccessibleDescription('Please fill this in');

  await keyboard.press('Escape');
  await expect(button('Add')).toBeFocused();
  for (const name of ['Thủ Đức', 'Delete', 'Agree']) await press(name);
  await expect(button('Thủ Đức')).toHaveCount(0);
  // After a deletion, too, a neighbour in the list gets the focus.
  await expect(button('Đà Nẵng')).toBeFocused();
});

test('who touches the screen finds no button for keyboards in the place of what has gone', async ({
  page,
  signIn,
}) => {
  await page.clock.install();
  await signIn('manager');
  await page.goto('/');
  const tap = (name: string | RegExp) =>
    page.getByRole('button', { name }).filter({ visible: true }).last().tap();
  await page.getByRole('tab', { name: 'More' }).tap();
  for (const name of ['Manage Settings', 'Scheduling', /^Phạm Ngọc Dương, /]) await tap(name);
  await expect(page).toHaveTitle(/^Phạm Ngọc Dương/);
  // Seven days pass while the list lies underneath, so what it showed is out of date on return.
  await page.clock.fastForward(7 * 86_400_000);
  await tap('Back');
  const reload = page.getByRole('button', { name: 'Reload' });
  await expect(reload).toBeFocused();
  // The button holds the focus, but stays transparent for somebody who taps.
  await expect(reload).toHaveCSS('opacity', '0');
});
