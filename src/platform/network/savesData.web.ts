import type { SavesData } from './savesData.types';

/** Only some browsers have it. */
interface Connected extends Navigator {
  readonly connection?: { readonly saveData?: boolean };
}

export const savesData: SavesData = () => Boolean((navigator as Connected).connection?.saveData);
