import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Card, CardLine } from '@/ui/cards/Card';
import { Text } from '@/ui/Text';
import type { SalaryLine } from './salaryGroups';

interface Props {
  readonly title?: string;
  readonly groups: readonly (readonly SalaryLine[])[];
}

/** Which column is the pay isn't known, but a number that stands alone at the end is. */
const isPay = (lines: readonly SalaryLine[], isLast: boolean) =>
  isLast && lines.length === 1 && lines.some(({ isNumber }) => isNumber);

export const SalaryCard = ({ title, groups }: Props) => (
  <Card>
    <Text role="heading" look="section" align="center">
      {title}
    </Text>
    {groups.map((lines, at) => {
      const isLarge = isPay(lines, at === groups.length - 1);
      return (
        <Fragment key={lines[0]?.key}>
          <CardLine />
          {lines.map(({ key, name, value }) => (
            <View key={key} accessible style={styles.line}>
              <Text look={isLarge ? 'section' : 'note'} style={styles.name}>
                {name}:
              </Text>
              <Text look={isLarge ? 'section' : 'row'} color="secondary" align="right" style={styles.value}>
                {value}
              </Text>
            </View>
          ))}
        </Fragment>
      );
    })}
  </Card>
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: theme.space.card,
  },
  name: { flexShrink: 1 },
  value: { maxWidth: '65%' },
});
