/*
 * A browser test that works one chart by tap, arrow keys, wheel and drag in turn. The steps build
 * on each other: each starts from the scroll position that the one before has left, and the first
 * and last day labels tell which end is in view.
 */
import { expect, press, test } from './fixtures';

test('a manager reads a chart by touch and by keyboard, from its last day back to the first', async ({
  page,
  signIn,
}) => {
  await signIn('manager');
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  for (const name of ['Report', 'Time', 'Working hours']) await press(page, name);

  const chart = page.getByRole('slider', { name: /^Working hours/ });
  const days = chart.getByText(/^\d\d\/\d\d$/);
  await expect(days.last()).toBeInViewport();
  // Measured once and used for the tap, the wheel and the drag, so the chart must keep its place
  // on the page. The zeros only stand in for a missing box.
  const { x, y, width, height } = (await chart.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await page.touchscreen.tap(x + 55, y + height / 2);
  await expect(chart).toHaveAttribute('aria-valuetext', /, Giờ công tiêu chuẩn: \d+/);
  await expect(page.getByText(/^Giờ công tiêu chuẩn: \d+/)).toBeInViewport();

  await chart.focus();
  // Seven steps to the right move the reading on. The text for the reached day must then be almost
  // wholly in view, not cut off at the edge.
  for (let day = 0; day < 7; day++) await page.keyboard.press('ArrowRight');
  await expect(page.getByText(/^Giờ công thực tế: \d+/)).toBeInViewport({ ratio: 0.95 });

  await expect(days.first()).not.toBeInViewport();
  await page.mouse.move(x + width / 2, y + height / 2);
  // A turn of the wheel is lost while the chart still follows the keys.
  await expect(async () => {
    await page.mouse.wheel(-2000, 0);
    await expect(days.first()).toBeInViewport({ timeout: 500 });
  }).toPass();

  // Dragging 150 pixels to the left moves the first day out of view again. The five steps give the
  // chart intermediate moves to follow.
  await page.mouse.down();
  await page.mouse.move(x + width / 2 - 150, y + height / 2, { steps: 5 });
  await page.mouse.up();
  await expect(days.first()).not.toBeInViewport();
});
