import { StyleSheet, View } from 'react-native';
import { IconPlus } from '@/icons/signs';
import { Messages } from '@/messages/news';
import { gotoRoute } from '@/services/navigation';
import type { Unit } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { FormChoice } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';

interface Props {
  readonly selected?: Unit;
  readonly error?: string;
  readonly onSelect: (category: Unit) => void;
}

const list = { api: 'news/list-category', params: { is_all: 1, type: 'announcement' } } as const;

/** Chooses the category of a post. One that is missing can be added on the spot, and then be chosen. */
export function CategoryField(row: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.row}>
      <FormChoice<Unit>
        {...row}
        required
        label={formatMessage(Messages.category)}
        placeholder={formatMessage(Messages.select_category)}
        list={list}
        style={styles.field}
      />
      <Pressable
        aria-label={formatMessage(Messages.new_category)}
        onPress={() => gotoRoute('CREATE_CATEGORY_MODAL')}
        style={styles.add}
      >
        <IconPlus color={theme.colorPrimary} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.label },
  field: { flex: 1 },
  // Beside the box of the field, whose label lies above it.
  add: {
    minWidth: theme.touch,
    minHeight: theme.touch,
    marginTop: theme.space.section,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
