import { createValue } from '../value';
import { getShown, topScreen, watchShown } from './shown';

const turns = createValue(0);

/** For screens that show several pages in turn: tells that the next one has taken the place of the last. */
export const turnPage = () => turns.set(turns.get() + 1);

const getTop = () => getShown().overlays.at(-1)?.id ?? topScreen(getShown());

/** Calls back when another screen, page or overlay has come to the top. */
export function watchTop(onChange: () => void) {
  let top = getTop();
  const stops = [
    turns.watch(onChange),
    watchShown(() => {
      if (getTop() === top) return;
      top = getTop();
      onChange();
    }),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}
