import { FlashList } from '@shopify/flash-list';
import { Text } from 'react-native';

/** Needs the same large library as `Names`. */
const Places = () => <FlashList data={['Hà Nội']} renderItem={({ item }) => <Text>{item}</Text>} />;

export default Places;
