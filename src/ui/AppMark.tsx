/*
 * Draws the icon as a square of `size` beside the display name from the configuration. Only the
 * icon follows `size`; the name keeps its `large` look.
 */
import { StyleSheet, View } from 'react-native';
import { IconApp } from '@/icons/signIn';
import { config } from '@/platform/config';
import { theme } from '@/theme';
import { Text } from './Text';

/** The app's icon, with its name. */
export const AppMark = ({ size = 56 }: { readonly size?: number }) => (
  <View style={styles.mark}>
    <IconApp width={size} height={size} />
    <Text look="large">{config.APP_DISPLAY_NAME}</Text>
  </View>
);

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: theme.space.page },
});
