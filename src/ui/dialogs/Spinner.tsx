import { StyleSheet, View } from 'react-native';
import { FadeIn } from '@/platform/motion/FadeIn';
import { BusyCircle, SPINNER_DELAY_MS } from '../states/LoadingOverlay';

/** Blocks touches from the start, but only shows if the wait gets long. */
const Spinner = ({ msg }: { readonly msg?: string }) => (
  <View style={styles.place}>
    <FadeIn after={SPINNER_DELAY_MS}>
      <BusyCircle msg={msg} />
    </FadeIn>
  </View>
);
export default Spinner;

const styles = StyleSheet.create({ place: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
