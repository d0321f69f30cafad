import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform, Vibration } from 'react-native';
import type { Play, Sound } from './sound.types';

const files: Readonly<Record<Sound, number>> = {
  success: require('../../assets/sounds/clock_sound_success.mp3'),
  failure: require('../../assets/sounds/clock_sound_failure.mp3'),
};

/**
 * In milliseconds. On Android, a pattern starts with a pause. On iPhones, these are only the pauses: how long
 * each vibration takes is up to the system.
 */
const vibrations =
  Platform.OS === 'android'
    ? { success: [100, 400, 100, 400], failure: [100, 1000] }
    : { success: [100, 100], failure: 100 };

const players: Partial<Record<Sound, AudioPlayer>> = {};

async function createPlayer(sound: Sound) {
  // Otherwise the sound would stop the user's music.
  await setAudioModeAsync({ interruptionMode: 'mixWithOthers' });
  return createAudioPlayer(files[sound]);
}

export const play: Play = async sound => {
  try {
    Vibration.vibrate(vibrations[sound]);
    players[sound] ??= await createPlayer(sound);
    await players[sound].seekTo(0);
    players[sound].play();
  } catch {}
};
