import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import type { AppWindow } from './appWindow.types';

// The splash screen stays until the first screen is there, not only until the script runs.
void preventAutoHideAsync();

export const appWindow: AppWindow = { hideSplash: hideAsync };
