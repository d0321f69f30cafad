/*
 * Browser tests of tasks: writing one down and commenting on it, opening it by address, filling in
 * and signing a form, and dragging cards on a board. Failures and delays are set on standIn just
 * before the step they should hit, so that the page can be seen while something is unsent. Calls
 * that the service recorded show whether a thing was sent, and how often. The board test keeps a
 * second page open to see changes arrive there without a reload.
 */
import type { Page } from '@playwright/test';
import type { SignIn } from '../../dev/service/signIns';
import { expect, expectAbove, test } from './fixtures';

/** The browser asks before it closes the page. */
async function stayOn(page: Page) {
  // Listening starts before the close, since the question comes as part of it. If the page closes
  // without asking, this wait fails, and with it the test.
  const asked = page.waitForEvent('dialog');
  // Without runBeforeUnload the page would close at once and never ask.
  await page.close({ runBeforeUnload: true });
  await (await asked).dismiss();
}

test('somebody writes down a task, comments on it and ticks it, and the list follows', async ({
  page,
  signIn,
  standIn,
}) => {
  await signIn('manager');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Tasks' }).click();
  await page.getByRole('button', { name: 'New task' }).click();
  await page.getByRole('textbox', { name: 'Task', exact: true }).fill('Thay bóng đèn');
  await page.getByRole('button', { name: 'Create' }).click();
  await page.getByRole('button', { name: /^Thay bóng đèn/ }).click();
  await page.getByPlaceholder('Write a comment').click();
  const field = page.getByPlaceholder(/^Ask a question/);
  await field.fill('Bóng ở trong kho');
  // Keeps the comment on its way for a second, long enough to see the note about it.
  await standIn.next('POST comment/add', { delay: 1000 });
  await page.getByRole('button', { name: 'Send' }).click();
  await expectAbove(page.getByText('Your comment is being sent'), field);
  await expect(page.getByText('Bóng ở trong kho')).toBeInViewport();

  // A file that could not be sent doesn't get lost unseen.
  await standIn.next('POST task/upload-file', { status: 500 });
  await page.getByRole('button', { name: 'Attachments' }).click();
  const choosing = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Attach document file(s)' }).click();
  // The path is relative to the directory that the tests are started in.
  await (await choosing).setFiles('src/assets/app/icon.png');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Files not sent yet')).toBeInViewport();
  // Leaving by the app's own button has to ask as well, just as closing the page does in stayOn.
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Keep editing' }).click();
  await stayOn(page);
  // The error was set for one call only, so the second try gets through.
  await page.getByRole('button', { name: 'Send again' }).click();
  await expect(page.getByText('Files not sent yet')).toBeHidden();

  // It shows before it is sent.
  await standIn.next('GET task/detail', { delay: 1000 });
  await page.getByRole('button', { name: 'Not done', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Done', exact: true })).toBeVisible();
  // The change is already shown but still on its way, so the page must not close without asking.
  await stayOn(page);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('checkbox', { name: 'Thay bóng đèn: Done' })).toBeChecked();
});

test('the address of a task opens it, and a link in its description works', async ({ page, signIn }) => {
  await signIn('employee');
  // Opens the task directly, with no page of the app before it in the history.
  await page.goto('/task/group/701/list/6015/duyet-bang-hieu');
  await expect(page.getByText('Duyệt bảng hiệu mặt tiền')).toBeVisible();
  const opening = page.waitForEvent('popup');
  // The description is drawn in a frame of its own, and its link has to open a new window.
  await page.frameLocator('iframe').getByRole('link', { name: 'bản vẽ của xưởng' }).click();
  await (await opening).close();
  // No list was visited before, so the button can't just go back one step. It has to lead to the
  // task tabs.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('tab', { name: 'Tasks' })).toBeVisible();
});

test('a form is filled in with its files, and two people sign it one after the other', async ({
  page,
  startAs,
  standIn,
}) => {
  // Changes the user on the same page and finds the task through that user's notifications, not
  // through a list.
  const openTask = async (who: SignIn, name: string) => {
    await startAs(who);
    await page.getByRole('button', { name: 'Notifications' }).click();
    await page.getByText(name).first().click();
  };
  await openTask('employee', 'Nhận và kiểm hàng khô');
  await page.getByRole('button', { name: 'More', exact: true }).click();
  await page.getByRole('button', { name: 'Forms' }).click();
  await page.getByText('Biên bản bàn giao mặt bằng').click();
  // Sent while still empty, to see that exactly one field is reported as required.
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByText('Please fill this in')).toHaveCount(1);
  await page.getByRole('textbox', { name: 'Địa điểm' }).fill('12 Bạch Đằng');
  await page.getByRole('button', { name: 'Add: Ảnh hiện trạng' }).click();
  const choosing = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Documents' }).click();
  await (await choosing).setFiles('src/assets/app/icon.png');

  // Nothing is created without its files.
  await standIn.next('POST /api/upload/upload-file', { status: 500 });
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByText(/^“Ảnh hiện trạng” could not be sent/)).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  // The text and the photo have been kept, so pressing 'Send' again is all that is needed.
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByText('The form has been created')).toBeVisible();
  const sent = (await standIn.calls()).map(({ call }) => call);
  // Two sends and one task: the first stopped at the failed upload, before anything was created.
  expect(sent.filter(call => call === 'POST task/create')).toHaveLength(1);

  const signature = (name: string) => page.frameLocator('iframe').getByAltText(`${name} signed`);
  // The index counts the approvals given before: the first signer sees 0 + 1 = 1 'Approved', the
  // second 1 + 1 = 2. The order of names is the order of signing.
  for (const [earlier, who] of (['leadsBranch', 'manager'] as const).entries()) {
    await openTask(who, 'chờ bạn duyệt một biểu mẫu');
    await expect(signature('Nguyễn Minh An')).toBeVisible();
    await page.getByRole('button', { name: 'Pending' }).click();
    await page.getByRole('radio', { name: 'Approve' }).click();
    await page.getByRole('button', { name: 'Confirm' }).click();
    await expect(page.getByText('Approved', { exact: true })).toHaveCount(earlier + 1);
  }
  await expect(signature('Trần Thu Bình')).toBeVisible();
});

test('cards are dragged by mouse, finger and keyboard, and everybody on the board sees it', async ({
  page,
  context,
  signIn,
  standIn,
}) => {
  await signIn('manager');
  const openBoard = async (board: Page) => {
    await board.goto('/');
    await board.getByRole('tab', { name: 'Tasks' }).click();
    await board.getByRole('button', { name: 'Tasks' }).click();
    await board.getByRole('button', { name: 'Projects' }).click();
    await board.getByRole('button', { name: /^Khai trương/ }).click();
    await board.getByRole('tab', { name: 'Board' }).click();
  };
  await openBoard(page);
  const colleague = await context.newPage();
  await openBoard(colleague);
  // Opening the second page has put it in front, and the mouse steps need the first one there.
  await page.bringToFront();
  const card = (name: string, board = page) => board.getByText(name, { exact: true });
  // Gives a point 30 pixels right of and 10 below the upper left corner of the card's text, which
  // is enough to grab it.
  const centreOf = async (name: string) => {
    const box = await card(name).boundingBox();
    return { x: (box?.x ?? 0) + 30, y: (box?.y ?? 0) + 10 };
  };
  // Reads the recorded calls anew each time, so that expect.poll can wait for a drop to arrive.
  const drops = async () =>
    (await standIn.calls())
      .filter(({ call }) => call === 'POST task/update-status')
      .map(({ fields }) => Object.fromEntries(fields));

  const from = await centreOf('Lắp bàn số 1');
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  // Moves in eight small steps, as a hand would, so that the board sees a drag and not one jump.
  await page.mouse.move(from.x, from.y + 100, { steps: 8 });
  await page.mouse.up();
  await expect.poll(drops).toHaveLength(1);
  expect(await drops()).toMatchObject([{ status_id: 731, position: 'mid' }]);
  // Looks at the colleague's page, not the one where the card was dragged. A larger value lies
  // further down.
  const topOf = async (name: string) => (await card(name, colleague).boundingBox())?.y ?? 0;
  await expect.poll(async () => (await topOf('Lắp bàn số 1')) > (await topOf('Lắp bàn số 2'))).toBe(true);

  // Playwright's own touchscreen only taps, so holding and moving a finger goes through the
  // DevTools protocol.
  const touch = await context.newCDPSession(page);
  const point = await centreOf('Lắp bàn số 3');
  // The finger keeps its x and changes only y. The protocol wants an empty list of points when the
  // finger is lifted.
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', y = 0) =>
    touch.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ ...point, y }],
    });
  await send('touchStart', point.y);
  // The finger rests before it moves, so that the touch can be told from scrolling.
  await page.waitForTimeout(400);
  for (const way of [20, 60, 100]) await send('touchMove', point.y + way);
  await send('touchEnd');
  await expect.poll(drops).toHaveLength(2);

  await page.getByRole('button', { name: /^Lắp bàn số 2/ }).focus();
  // Space picks the card up, the arrows carry it to the next column and up, and the second Space
  // drops it. The status becomes 732, where the drop by mouse had 731.
  for (const key of ['Space', 'ArrowRight', 'ArrowUp', 'Space']) await page.keyboard.press(key);
  await expect.poll(drops).toHaveLength(3);
  expect((await drops()).at(-1)).toMatchObject({ status_id: 732 });
  // The card is drawn in another column now, and whoever uses the keyboard must not lose their
  // place.
  await expect(page.getByRole('button', { name: /^Lắp bàn số 2/ })).toBeFocused();
});
