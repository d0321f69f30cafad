import { expect, type Page, test } from '@playwright/test';
import { findChromium } from '../../dev/chromium.mjs';
import { useBuiltPage } from '../builtPage';
import { writeVideo } from './video';

const args = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${writeVideo()}`];
test.use({ launchOptions: { executablePath: findChromium(), args }, permissions: ['camera'] });

const open = useBuiltPage('tests/device/page.tsx');
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** How bright the photo is at a place, given in shares of its width and height. */
const readPhoto = (page: Page, places: readonly (readonly [x: number, y: number])[]) =>
  page.getByRole('img', { name: /\.jpg$/ }).evaluate(async (frame, wanted) => {
    const photo = frame as HTMLImageElement;
    await photo.decode();
    const canvas = Object.assign(document.createElement('canvas'), {
      width: photo.naturalWidth,
      height: photo.naturalHeight,
    });
    const brush = canvas.getContext('2d');
    brush?.drawImage(photo, 0, 0);
    return wanted.map(([x, y]) => {
      const [red = 0] = brush?.getImageData(canvas.width * x, canvas.height * y, 1, 1).data ?? [];
      return red > 128 ? 'bright' : 'dark';
    });
  }, places);

for (const [name, sides] of [
  ['openCamera', ['dark', 'bright']],
  ['openCamera, front, offline', ['bright', 'dark']],
] as const)
  test(`${name}: the photo is as the preview showed it`, async ({ page }) => {
    await open(page);
    await button(page, name).click();
    await button(page, 'Take a photo').click();
    await button(page, 'OK').click();
    expect(
      await readPhoto(page, [
        [0.03, 0.5],
        [0.97, 0.5],
      ]),
    ).toEqual(sides);
  });
