import { listen } from '@/platform/navigation';
import { NavigationHost } from '@/platform/navigation/host';
import { frames } from './frames';
import { registerScreens } from './screens';
import { describeEvent } from './steps';

/** What happened since it was last emptied. */
export const events: string[] = [];
listen(event => void events.push(describeEvent(event)));
registerScreens();

/** The small app that the steps walk through. */
export const Walk = () => <NavigationHost frames={frames} />;

export { steps } from './steps';
