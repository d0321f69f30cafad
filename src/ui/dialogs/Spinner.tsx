import { StyleSheet, View } from 'react-native';
import { FadeIn } from '@/platform/FadeIn';
import { BusyCircle, WAIT } from '../LoadingOverlay';

/** Holds touches back from the start, but shows only when the wait gets long. */
const Spinner = ({ msg }: { readonly msg?: string }) => (
  <View style={styles.place}>
    <FadeIn after={WAIT}>
      <BusyCircle msg={msg} />
    </FadeIn>
  </View>
);
export default Spinner;

const styles = StyleSheet.create({ place: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
