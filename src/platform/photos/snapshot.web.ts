import type { RefObject } from 'react';
import type { Snapshot } from './snapshot.types';

// Browsers can't take a picture of a page, so what lies on the camera's stage is painted again: pictures,
// coloured boxes, drawings and texts.

type Brush = CanvasRenderingContext2D;

const load = async (src: string) => {
  const image = Object.assign(new Image(), { crossOrigin: 'anonymous', src });
  await image.decode();
  return image;
};

/** One that its host doesn't let others copy is left out: the browser would refuse the whole page. */
const toCopy = (image: HTMLImageElement) =>
  image.src.startsWith('http') ? load(image.src).catch(() => undefined) : image;

/** Fills the box with the middle of the picture. */
function paintPicture(brush: Brush, image: HTMLImageElement, box: DOMRect, mirrored: boolean) {
  const scale = Math.max(box.width / image.naturalWidth, box.height / image.naturalHeight);
  const [width, height] = [box.width / scale, box.height / scale];
  const [left, top] = [(image.naturalWidth - width) / 2, (image.naturalHeight - height) / 2];
  brush.save();
  brush.translate(mirrored ? box.right : box.left, box.top);
  brush.scale(mirrored ? -1 : 1, 1);
  brush.drawImage(image, left, top, width, height, 0, 0, box.width, box.height);
  brush.restore();
}

/** Each word stands where the browser has put it, so that lines break alike. */
function paintText(brush: Brush, text: Text, style: CSSStyleDeclaration) {
  brush.font = `${style.fontWeight} ${style.fontSize} ${style.fontFamily}`;
  brush.fillStyle = style.color;
  brush.textBaseline = 'middle';
  for (const { 0: word, index } of text.data.matchAll(/\S+/g)) {
    const range = document.createRange();
    range.setStart(text, index);
    range.setEnd(text, index + word.length);
    const box = range.getBoundingClientRect();
    brush.fillText(word, box.left, box.top + box.height / 2);
  }
}

function paintBox(brush: Brush, box: DOMRect, style: CSSStyleDeclaration) {
  brush.fillStyle = style.backgroundColor;
  brush.fillRect(box.left, box.top, box.width, box.height);
  brush.fillStyle = style.borderLeftColor;
  brush.fillRect(box.left, box.top, Number.parseFloat(style.borderLeftWidth), box.height);
}

async function paint(brush: Brush, element: Element) {
  const box = element.getBoundingClientRect();
  const style = getComputedStyle(element);
  if (element instanceof HTMLImageElement) {
    const frame = element.parentElement;
    const mirrored = !!frame && new DOMMatrix(getComputedStyle(frame).transform).a < 0;
    const picture = await toCopy(element);
    return picture && paintPicture(brush, picture, box, mirrored);
  }
  if (element instanceof SVGElement) {
    const drawing = encodeURIComponent(new XMLSerializer().serializeToString(element));
    const image = await load(`data:image/svg+xml,${drawing}`);
    return brush.drawImage(image, box.left, box.top, box.width, box.height);
  }
  paintBox(brush, box, style);
  for (const node of Array.from(element.childNodes))
    if (node instanceof Text) paintText(brush, node, style);
    else if (node instanceof Element) await paint(brush, node);
}

/** Makes a JPEG picture of a view as it is shown on the screen. */
export async function takeSnapshot(view: RefObject<unknown>): Promise<Snapshot> {
  const stage = view.current;
  if (!(stage instanceof Element)) throw new Error('Nothing to take a picture of');
  const { left, top, width, height } = stage.getBoundingClientRect();
  const scale = devicePixelRatio;
  const canvas = Object.assign(document.createElement('canvas'), {
    width: width * scale,
    height: height * scale,
  });
  const brush = canvas.getContext('2d');
  if (!brush) throw new Error('This browser has no canvas');
  brush.scale(scale, scale);
  brush.translate(-left, -top);
  await paint(brush, stage);
  return { uri: canvas.toDataURL('image/jpeg', 0.7), name: `${Date.now()}.jpg` };
}
