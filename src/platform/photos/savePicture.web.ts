import { saveFile } from '../files/saveFile';
import type { SavePicture } from './savePicture.types';

export const savePicture: SavePicture = async uri => {
  saveFile(uri, uri.startsWith('http') ? uri.slice(uri.lastIndexOf('/') + 1) : 'picture.jpg');
  return false;
};
