import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import type { AppWindow } from './appWindow.types';

// Keep the splash screen until the first screen is drawn, not just until the script runs.
void preventAutoHideAsync();

export const appWindow: AppWindow = { hideSplash: hideAsync };
