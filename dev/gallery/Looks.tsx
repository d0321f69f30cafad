import { StyleSheet, View } from 'react-native';
import { lineHeights, type TextColor, type TextSize, textColors, theme } from '@/theme';
import { Text } from '@/ui/Text';
import { Grid, Section } from './Section';

const sizes = Object.keys(lineHeights).map(Number) as TextSize[];
const inks = Object.keys(textColors) as TextColor[];
const colors = Object.entries(theme).filter(([, value]) => typeof value === 'string');

export const Looks = () => (
  <>
    <Section title="Text">
      {sizes.map(size => (
        <Text key={size} size={size}>
          {size} Ứng dụng chấm công
        </Text>
      ))}
      {inks.map(color => (
        <Text key={color} color={color} style={color === 'white' && { backgroundColor: theme.colorPrimary }}>
          {color}: Ngày nghỉ phép còn lại
        </Text>
      ))}
    </Section>
    <Section title="Colours">
      <Grid>
        {colors.map(([name, value]) => (
          <View key={name} style={styles.color}>
            <View style={[styles.swatch, { backgroundColor: String(value) }]} />
            <Text size={12}>{name}</Text>
          </View>
        ))}
      </Grid>
    </Section>
  </>
);

const styles = StyleSheet.create({
  color: { gap: 4 },
  swatch: { height: 40, borderRadius: 8, borderWidth: 1, borderColor: theme.colorNeutral20 },
});
