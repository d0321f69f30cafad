import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconClose } from '@/icons/signs';
import { Messages } from '@/messages/common';
import { theme } from '@/theme';
import { IconButton } from '../buttons/IconButton';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { FormBlock, type FormBlockProps } from './FormBlock';
import { useEdit } from './useEdit';

interface Props<L> extends Pick<FormBlockProps, 'required' | 'error'> {
  readonly label?: string;
  readonly lines: {
    readonly lines: readonly L[];
    readonly add: () => void;
    readonly remove: (key: number) => void;
  };
  /** `isAdded`: just now, so that its first field should take the focus. */
  readonly renderLine: (line: L, isAdded: boolean) => ReactNode;
}

/** The things or costs of which a form consists, each in a card that can be removed. */
export function LineBlock<L extends { readonly key: number }>({
  label,
  lines: { lines, add, remove },
  renderLine,
  ...block
}: Props<L>) {
  const { formatMessage } = useIntl();
  const edit = useEdit(lines.map(({ key }) => key).join());
  const drop = (line: L) => {
    edit();
    remove(line.key);
  };
  return (
    <FormBlock {...block} label={label ?? formatMessage(Messages.detail)} onPressAdd={add}>
      {lines.map((line, at) => (
        <View key={line.key} style={styles.card}>
          <View style={styles.head}>
            <Text bold color="secondary">{`${formatMessage(Messages.item)} ${at + 1}`}</Text>
            {lines.length > 1 && (
              <IconButton
                label={formatMessage(Messages.remove_item, { number: at + 1 })}
                onPress={() => drop(line)}
                style={styles.remove}
              >
                <IconClose width={16} height={16} color={theme.colorNeutral60} />
              </IconButton>
            )}
          </View>
          {renderLine(line, line.key > 0)}
        </View>
      ))}
    </FormBlock>
  );
}

/** Fields side by side, or below each other where one would be narrower than its `minWidth`. */
export const Columns = ({ children }: { readonly children: ReactNode }) => (
  <View style={styles.columns}>{children}</View>
);

const styles = StyleSheet.create({
  card: {
    gap: theme.space.card,
    padding: theme.space.page,
    borderRadius: theme.radius,
    backgroundColor: theme.background,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  remove: { margin: -theme.space.card },
  columns: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.card },
});
