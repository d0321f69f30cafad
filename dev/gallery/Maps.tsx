/*
 * Shows the live maps, then the notice for a missing position in a grey box 150 high.
 */
import { View } from 'react-native';
import { theme } from '@/theme';
import { NoPosition } from '@/ui/map/NoPosition';
import { LiveMaps } from './LiveMaps';
import { Section } from './Section';

export const Maps = () => (
  <Section title="Map">
    <LiveMaps />
    <View style={{ height: 150, backgroundColor: theme.colorNeutral20 }}>
      <NoPosition onRetry={() => {}} />
    </View>
  </Section>
);
