import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** An app without content, to compare the start of the real one with what the libraries alone cost. */
registerRootComponent(() => <Text>Empty</Text>);
