import { FlashList } from '@shopify/flash-list';
import { Text } from 'react-native';

/** Needs the same large library as `Places`. */
const Names = () => <FlashList data={['Minh An']} renderItem={({ item }) => <Text>{item}</Text>} />;

export default Names;
