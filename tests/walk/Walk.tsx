import { listen } from '@/platform/navigation';
import { NavigationHost } from '@/platform/navigation/host';
import { frames } from './frames';
import { registerScreens } from './screens';
import { describeEvent } from './steps';

/** The events since the list was last emptied. */
export const events: string[] = [];
listen(event => void events.push(describeEvent(event)));
registerScreens();

/** A small app for the steps in `steps.ts`. */
export const Walk = () => <NavigationHost frames={frames} />;

export { steps } from './steps';
