import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';
import type { LoadFontFaces } from './fontFaces.types';

async function readFace(weight: number, module: number) {
  const { localUri } = await Asset.fromModule(module).downloadAsync();
  const data = localUri && (await new File(localUri).base64());
  return `@font-face { font-family: Mulish; font-weight: ${weight}; src: url(data:font/ttf;base64,${data}); }`;
}

async function readFaces() {
  const faces = await Promise.all([
    readFace(400, require('@expo-google-fonts/mulish/400Regular/Mulish_400Regular.ttf')),
    readFace(600, require('@expo-google-fonts/mulish/600SemiBold/Mulish_600SemiBold.ttf')),
  ]);
  return faces.join('\n');
}

let loaded: Promise<string> | undefined;

export const loadFontFaces: LoadFontFaces = () => {
  // If this fails, the page uses the device's own typeface.
  loaded ??= readFaces().catch(() => '');
  return loaded;
};
