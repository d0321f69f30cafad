import { expect, test } from './fixtures';

test('somebody writes down a task, comments on it and ticks it, and the list follows', async ({
  page,
  signIn,
}) => {
  await signIn('manager');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Tasks' }).click();
  await page.getByRole('button', { name: 'New task' }).click();
  await page.getByRole('textbox', { name: 'Task', exact: true }).fill('Thay bóng đèn');
  await page.getByRole('button', { name: 'Create' }).click();
  await page.getByRole('button', { name: /^Thay bóng đèn/ }).click();
  await page.getByPlaceholder('Write a comment').click();
  await page.getByPlaceholder(/^Ask a question/).fill('Bóng ở trong kho');
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByText('Bóng ở trong kho')).toBeVisible();
  await page.getByRole('button', { name: 'Not done', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Done', exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('checkbox', { name: 'Thay bóng đèn: Done' })).toBeChecked();
});
