import { StyleSheet, View } from 'react-native';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/organization';
import { gotoRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { ChoiceTile } from '../ChoiceTile';
import { AddLink } from './AddLink';
import { Hint } from './Hint';
import { nextKey, replaceRow, type WizardOption } from './setup';

interface Props {
  readonly description: MessageEntry;
  readonly addTitle: MessageEntry;
  readonly options: readonly WizardOption[];
  readonly onChange: (options: readonly WizardOption[]) => void;
}

/** Departments or positions to choose from, and a way to add others. */
export function OptionListPage({ description, addTitle, options, onChange }: Props) {
  const { formatMessage } = useIntl();
  const add = () =>
    gotoRoute('MODAL_ADD_ITEM', {
      title: formatMessage(addTitle),
      cb: ({ name }) => onChange([...options, { key: nextKey(), name, selected: true }]),
    });
  return (
    <>
      <Hint text={description} />
      <View style={styles.options}>
        {options.map(({ key, name, selected, isMade }) => (
          <ChoiceTile
            key={key}
            label={name}
            isChosen={selected}
            disabled={isMade}
            onPress={() => onChange(replaceRow(options, key, { selected: !selected }))}
            style={styles.option}
          >
            <Text color={selected ? 'primary' : 'neutral60'}>{name}</Text>
          </ChoiceTile>
        ))}
      </View>
      <AddLink label={formatMessage(Messages.add_your_own)} onPress={add} />
    </>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.label },
  option: { paddingVertical: theme.space.label },
});
