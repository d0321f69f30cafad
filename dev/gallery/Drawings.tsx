import { StyleSheet, View } from 'react-native';
import * as controls from '@/icons/controls';
import * as dialogs from '@/icons/dialogs';
import { Section, Specimen } from './Section';

export const Drawings = () => (
  <Section title="Drawings">
    <View style={styles.grid}>
      {Object.entries({ ...dialogs, ...controls }).map(([name, Drawing]) => (
        <Specimen key={name} title={name}>
          <Drawing />
        </Specimen>
      ))}
    </View>
  </Section>
);

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 } });
