import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/map';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { explainLocation } from './explainLocation';

interface LinkProps {
  readonly label: string;
  readonly onPress: () => void;
}

const Link = ({ label, onPress }: LinkProps) => (
  <Pressable onPress={onPress} style={styles.link}>
    <Text size={14} weight="bold" color="white" style={styles.underlined}>
      {label}
    </Text>
  </Pressable>
);

/** Shown at the bottom of a map if the position wasn't found. The rest of the map stays usable. */
export function NoPosition({ onRetry }: { readonly onRetry: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <View role="alert" style={styles.bar}>
      <Text size={14} color="white">
        {formatMessage(Messages.cant_get_location)}
      </Text>
      <View style={styles.links}>
        <Link label={formatMessage(Common.retry)} onPress={onRetry} />
        <Link label={formatMessage(Messages.instructions)} onPress={explainLocation} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 8,
    right: 8,
    bottom: 8,
    paddingHorizontal: 12,
    paddingTop: 10,
    borderRadius: theme.radius,
    backgroundColor: theme.dark,
  },
  links: { flexDirection: 'row', gap: 20 },
  link: { minWidth: theme.touch, minHeight: theme.touch, justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
});
