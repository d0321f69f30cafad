import type { PressableProps } from 'react-native';

/**
 * With these props, the space bar presses everything that isn't a link, as it does with buttons, and Enter also
 * links without an address.
 */
export type SpaceKey = Pick<PressableProps, 'onKeyDown'>;
