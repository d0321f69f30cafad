import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { theme } from '@/theme';

/** Stands below the last loaded row of a group, and loads more as soon as it comes near. */
export function NextPage({ load }: { readonly load: () => void }) {
  const start = useEffectEvent(load);
  useEffect(() => start(), []);
  return <ActivityIndicator color={theme.colorPrimary} style={styles.wait} />;
}

const styles = StyleSheet.create({ wait: { padding: theme.space.page } });
