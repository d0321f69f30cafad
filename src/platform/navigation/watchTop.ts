import { getShown, topScreen, watchShown } from './shown';

const getTop = () => getShown().overlays.at(-1)?.id ?? topScreen(getShown());

/** Calls back when another screen or overlay has come to the top. */
export function watchTop(onChange: () => void) {
  let top = getTop();
  return watchShown(() => {
    if (getTop() === top) return;
    top = getTop();
    onChange();
  });
}
