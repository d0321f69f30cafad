import type { Play } from './sound.types';

/** Loaded in advance, because the failure to announce may be that of the network. */
const sounds = {
  success: new Audio(require('../../assets/sounds/clock_sound_success.mp3')),
  failure: new Audio(require('../../assets/sounds/clock_sound_failure.mp3')),
};
const vibrations = { success: [400, 100, 400], failure: [1000] };

export const play: Play = sound => {
  navigator.vibrate?.(vibrations[sound]);
  sounds[sound].currentTime = 0;
  // Some browsers play no sounds until the user has touched the page.
  sounds[sound].play().catch(() => {});
};
