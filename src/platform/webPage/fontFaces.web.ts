import type { LoadFontFaces } from './fontFaces.types';

const readAsUrl = (file: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = reject;
    reader.readAsDataURL(file);
  });

/** Replaces the address of the font file in a rule by its content. */
async function fill({ cssText }: CSSRule) {
  const [, address = ''] = /url\("(.+?)"\)/.exec(cssText) ?? [];
  const file = await fetch(address, { cache: 'force-cache' });
  return cssText.replace(address, await readAsUrl(await file.blob()));
}

async function readFaces() {
  const rules = Array.from(document.styleSheets).flatMap(({ cssRules }) => Array.from(cssRules));
  const faces = await Promise.all(rules.filter(rule => rule instanceof CSSFontFaceRule).map(fill));
  return faces.join('\n');
}

let loaded: Promise<string> | undefined;

export const loadFontFaces: LoadFontFaces = () => {
  // If this fails, the page uses the device's own typeface.
  loaded ??= readFaces().catch(() => '');
  return loaded;
};
