/*
 * Shows the theme itself: text looks and inks, the steps of space as bars of their true width, and
 * the colours as swatches. Inks, spaces and colours are read from the theme's objects, so a new
 * entry appears here without further work.
 */
import { StyleSheet, View } from 'react-native';
import { type TextColor, textColors, theme } from '@/theme';
import { Text, type TextLook } from '@/ui/Text';
import { Grid, Section } from './Section';

/**
 * Written by hand, because a type leaves no list to read at run time; a new look must be added
 * here.
 */
const looks: readonly TextLook[] = ['large', 'title', 'section', 'row', 'note', 'caption'];
const inks = Object.keys(textColors) as TextColor[];
/**
 * Keeps entries whose value is a string, which drops nested objects such as theme.space.
 */
const colors = Object.entries(theme).filter(([, value]) => typeof value === 'string');

/**
 * White ink gets a coloured background, without which it would vanish on a white page.
 */
export const Looks = () => (
  <>
    <Section title="Text">
      {looks.map(look => (
        <Text key={look} look={look}>
          {look}: Ứng dụng{' '}
          <Text look={look} bold>
            chấm công
          </Text>
        </Text>
      ))}
      {inks.map(color => (
        <Text key={color} color={color} style={color === 'white' && { backgroundColor: theme.colorPrimary }}>
          {color}: Ngày nghỉ phép còn lại
        </Text>
      ))}
    </Section>
    <Section title="Space">
      {Object.entries(theme.space).map(([name, width]) => (
        <View key={name} style={styles.space}>
          <View style={[styles.bar, { width }]} />
          <Text look="note">
            {name} {width}
          </Text>
        </View>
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

/**
 * The border keeps pale swatches visible.
 */
const styles = StyleSheet.create({
  space: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  bar: { height: 12, backgroundColor: theme.colorPrimary },
  color: { gap: 4 },
  swatch: { height: 40, borderRadius: 8, borderWidth: 1, borderColor: theme.colorNeutral20 },
});
