/** A picture that the HTML contains as data. */
export interface Picture {
  readonly number: number;
  readonly address: string;
}

/**
 * Runs in the editor's page. The whole HTML is told after each letter, so a picture of several megabytes is
 * told once, and stands as its number in the HTML from then on.
 */
export function createPictures(page: HTMLElement, tell: (picture: Picture) => void) {
  'show source';
  const numbers = new WeakMap<Element, number>();
  let count = 0;
  const getNumber = (picture: Element) => {
    const known = numbers.get(picture);
    if (known !== undefined) return known;
    const address = picture.getAttribute('src') ?? '';
    // Other characters could look different in HTML.
    if (address.length < 1000 || !/^data:[\w/+=;,.%-]+$/.test(address)) return undefined;
    count += 1;
    numbers.set(picture, count);
    tell({ number: count, address });
    return count;
  };
  return {
    store(copy: HTMLElement) {
      const copies = copy.querySelectorAll('img');
      page.querySelectorAll('img').forEach((picture, at) => {
        const number = getNumber(picture);
        // No HTML contains this character otherwise.
        if (number) copies[at]?.setAttribute('src', `\0${number}\0`);
      });
    },
  };
}

/** Puts the pictures back in place of their numbers. */
export const fillIn = (html: string, addresses: Readonly<Record<string, string>>) =>
  html
    .split('\0')
    .map((part, at) => (at % 2 === 1 ? addresses[part] : part))
    .join('');
