import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** What the stack costs by itself: the yardstick for the app's own start. */
registerRootComponent(() => <Text>Empty</Text>);
