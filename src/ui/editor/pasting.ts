import type { clean as Clean } from './clean';

/** Runs in the editor's page. Decides what is left of texts and pictures that are pasted or dropped there. */
export function startPasting(page: HTMLElement, clean: typeof Clean) {
  'show source';
  /** In pixels: a phone's screen, sharp. */
  const WIDTH = 1280;

  const draw = (picture: ImageBitmap) => {
    const canvas = document.createElement('canvas');
    const scale = Math.min(1, WIDTH / picture.width);
    canvas.width = picture.width * scale;
    canvas.height = picture.height * scale;
    const pen = canvas.getContext('2d');
    if (!pen) return '';
    // JPEG has no transparency.
    pen.fillStyle = 'white';
    pen.fillRect(0, 0, canvas.width, canvas.height);
    pen.drawImage(picture, 0, 0, canvas.width, canvas.height);
    return `<img src="${canvas.toDataURL('image/jpeg', 0.85)}" alt="">`;
  };
  const takePictures = (event: Event, data: DataTransfer | null) => {
    const files = Array.from(data?.files ?? []);
    // Copied texts can come with a picture of themselves.
    if (!files.length || data?.types.some(type => type.startsWith('text/'))) return;
    event.preventDefault();
    const pictures = files.filter(({ type }) => type.startsWith('image/'));
    Promise.all(pictures.map(file => createImageBitmap(file).then(draw, () => ''))).then(drawn => {
      if (drawn.join('')) document.execCommand('insertHTML', false, drawn.join(''));
    });
  };

  page.addEventListener('paste', event => takePictures(event, event.clipboardData));
  page.addEventListener('drop', event => takePictures(event, event.dataTransfer));
  page.addEventListener('beforeinput', event => {
    const { inputType, dataTransfer } = event;
    if (inputType !== 'insertFromPaste' && inputType !== 'insertFromDrop') return;
    event.preventDefault();
    const foreign = dataTransfer?.getData('text/html');
    if (foreign) document.execCommand('insertHTML', false, clean(foreign, true));
    else document.execCommand('insertText', false, dataTransfer?.getData('text/plain'));
  });
}
