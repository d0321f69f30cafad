import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { RadioButton } from '@/ui/fields/RadioButton';

const widths = { '320': 320, '390': 390, Desktop: '100%' } as const;
type Width = keyof typeof widths;

/** Shows the gallery in a frame of its own, as wide as a phone or as the window. */
export function Widths() {
  const [chosen, setChosen] = useState<Width>('390');
  return (
    <View style={styles.page}>
      <View role="radiogroup" style={styles.choice}>
        {(Object.keys(widths) as Width[]).map(width => (
          <RadioButton
            key={width}
            label={width}
            selected={width === chosen}
            onPress={() => setChosen(width)}
          />
        ))}
      </View>
      <iframe
        title="Gallery"
        src={location.href}
        allow="camera; geolocation"
        style={{ flex: 1, alignSelf: 'center', width: widths[chosen], maxWidth: '100%', border: 0 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colorNeutral10 },
  choice: { flexDirection: 'row', justifyContent: 'center', gap: 24, backgroundColor: theme.white },
});
