import type { SavesData } from './savesData.types';

/** A phone has all of the app. */
export const savesData: SavesData = () => false;
