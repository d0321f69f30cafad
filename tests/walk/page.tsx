/*
 * Runs the walk in a browser, adds two screens that load on demand, and makes `events` and
 * `openScreen` global for `page.evaluate`.
 */
import { registerRootComponent } from 'expo';
import { navigation, registerScreen } from '@/platform/navigation';
import { events, Walk } from './Walk';

registerScreen('NAMES', () => import('./Names'));
registerScreen('PLACES', () => import('./Places'));

const openScreen = (id: string) => navigation.push('WORK', { id, name: id });
Object.assign(globalThis, { events, openScreen });
registerRootComponent(Walk);
