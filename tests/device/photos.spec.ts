/*
 * Picks files through the browser's file chooser on the built device page, and compares the lines
 * that the page then shows. The files are made in memory: two bitmaps that can be decoded and two
 * files that can't. Each row of the table names a button, the files handed over and the lines
 * expected, in order.
 */
import { expect, type Page, test } from '@playwright/test';
import { useBuiltPage } from '../builtPage';

const open = useBuiltPage('tests/device/page.tsx');

/** Makes a plain bitmap, with three bytes for each pixel. */
function draw(name: string, width: number, height: number) {
  // Bitmap rows are padded to a multiple of four bytes. Widths of 40 and 900 give rows of 120 and
  // 2700 bytes, which need no padding; a width of 10 would need 32 bytes for each row instead of
  // 30.
  const buffer = Buffer.alloc(54 + 3 * width * height);
  buffer.write('BM');
  buffer.writeUInt32LE(54, 10);
  buffer.writeUInt32LE(40, 14);
  buffer.writeInt32LE(width, 18);
  buffer.writeInt32LE(height, 22);
  buffer.writeUInt16LE(1, 26);
  buffer.writeUInt16LE(24, 28);
  return { name, mimeType: 'image/bmp', buffer };
}
const small = draw('small.bmp', 40, 30);
/**
 * The name says HEIC, but the bytes are a bitmap. It is expected back as a JPEG of 750 × 1000:
 * 1200 shrinks to 1000, and 900 by the same ratio to 750.
 */
const large = draw('IMG_1.HEIC', 900, 1200);
const broken = { name: 'broken.jpg', mimeType: 'image/jpeg', buffer: Buffer.alloc(3_000_000) };
const text = { name: 'notes.txt', mimeType: 'text/plain', buffer: Buffer.from('No picture') };

const told = {
  small: 'small.bmp, image/bmp, 40 × 30, small',
  large: 'IMG_1.JPG, image/jpeg, 750 × 1000, small',
};

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

for (const [button, files, photos] of [
  ['getPhotos', [small, large], [told.small, told.large]],
  ['getPhotos, one', [large], [told.large]],
  ['getPhotos, camera', [small], [told.small]],
  ['getPhotos', [broken, small, text], [told.small]],
] as const)
  test(`${button}: of ${files.map(({ name }) => name)}`, async ({ page }) => {
    await open(page);
    // The wait begins before the press, as the event could otherwise pass unnoticed.
    const choosing = page.waitForEvent('filechooser');
    await press(page, button);
    await (await choosing).setFiles([...files]);
    await expect(page.getByText(`Picked ${photos.length}`)).toBeVisible();
    expect(await page.getByText('×').allTextContents()).toEqual(photos);
    const notice = page.getByText('This can’t be shown as a picture: broken.jpg, notes.txt');
    // One notice names all refused files together: 3 files and 1 photo give `2 && 1`, so 1, while
    // 2 files and 2 photos give 0.
    await expect(notice).toHaveCount(files.length - photos.length && 1);
  });

test('closing the picker picks nothing, without a message', async ({ page }) => {
  await open(page);
  await press(page, 'getPhotos');
  await expect(page.getByText('Picked 0')).toBeVisible();
  await expect(page.getByText(/gallery access/)).toHaveCount(0);
});
