import type { Page } from '@playwright/test';

/** Whether the photo is bright or dark at these places, given as fractions of its width and height. */
export const readPhoto = (page: Page, places: readonly (readonly [x: number, y: number])[]) =>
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

export const ownMap = (page: Page) => page.locator('.leaflet-container').first();
/** These buttons lie above the map, not in it. */
export const ownButton = (page: Page, name: string) =>
  ownMap(page).locator('../..').getByRole('button', { name, exact: true });
export const ownPin = (page: Page) => ownMap(page).getByRole('button', { name: 'Nguyễn Minh An' });

/** How far the user's pin is from the centre of the map. */
export async function distance(page: Page) {
  const [map, pin] = await Promise.all([ownMap(page).boundingBox(), ownPin(page).boundingBox()]);
  if (!map || !pin) return Number.NaN;
  const across = pin.x + pin.width / 2 - (map.x + map.width / 2);
  const down = pin.y + pin.height - (map.y + map.height / 2);
  return Math.round(Math.hypot(across, down));
}
