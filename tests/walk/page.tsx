import { registerRootComponent } from 'expo';
import { events, Walk } from './Walk';

Object.assign(globalThis, { events });
registerRootComponent(Walk);
