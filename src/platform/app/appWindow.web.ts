/*
 * Browsers get an operation that resolves at once, since no splash screen is held here.
 */
import type { AppWindow } from './appWindow.types';

export const appWindow: AppWindow = { async hideSplash() {} };
