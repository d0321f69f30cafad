/*
 * Shows the same people in two grouped lists, one with fixed groups and one whose groups fold.
 * Rows are grouped once, when the module loads, and both lists share the settings for keys and
 * rows. In the folding list a pressed head toggles its key in the folds, and the groups the folds
 * give back are what the list draws next.
 */
import { StyleSheet, View } from 'react-native';
import { IconPlus } from '@/icons/signs';
import { Messages } from '@/messages/common';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { GroupHead } from '@/ui/lists/GroupHead';
import { type Group, toGroups, useFolds } from '@/ui/lists/groups';
import { ListRow } from '@/ui/lists/ListRow';
import { LongList } from '@/ui/lists/LongList';
import { PullToReload } from '@/ui/lists/PullToReload';
import { doNothing, showAnswer } from './handlers';
import { people } from './people';
import { Section, Specimen } from './Section';

type Person = (typeof people)[number];

/**
 * Spread into both lists, so they differ just in their grouping and in the pull to reload.
 */
const list = {
  rows: people,
  // Ids are turned into text, the form React keys take.
  keyOf: ({ id }: Person) => String(id),
  renderRow: ({ name }: Person) => <ListRow label={name} onPress={doNothing} />,
};
/**
 * Groups by the first word of the name: "Nguyễn Văn An" goes under "Nguyễn".
 */
const families = toGroups(people, ({ name }) => name.split(' ')[0] ?? '');
/**
 * A group without rows is added at the end to show a head with nothing below it.
 */
const groups = [...families, { key: 'Đinh', rows: [] }];

function AddButton() {
  const { formatMessage } = useIntl();
  return (
    <Pressable aria-label={formatMessage(Messages.add)} onPress={doNothing} style={styles.button}>
      <IconPlus color={theme.colorPrimary} />
    </Pressable>
  );
}

/**
 * The note brings its own comma because it follows the title: the empty group gives ", 0".
 */
const renderHead = ({ key, rows }: Group<Person>) => (
  <GroupHead title={key} note={`, ${rows.length}`} right={<AddButton />} />
);

export function Groups() {
  const folds = useFolds(groups);
  return (
    <Section title="Groups in long lists">
      <Specimen title="Heads stay in sight; the list can be pulled">
        <View style={styles.list}>
          <LongList
            {...list}
            grouping={{ groups, renderHead }}
            refreshControl={<PullToReload isLoading={false} reload={() => showAnswer('reload')} />}
          />
        </View>
      </Specimen>
      <Specimen title="Groups that fold">
        <View style={styles.list}>
          <LongList
            {...list}
            grouping={{
              groups: folds.groups,
              // Openness is asked for by key, so keys have to be unique among the groups.
              renderHead: ({ key }) => (
                <GroupHead title={key} isOpen={folds.isOpen(key)} onPress={() => folds.toggle(key)} />
              ),
            }}
          />
        </View>
      </Specimen>
    </Section>
  );
}

/**
 * The fixed height gives each list its own scrolling area within the page, which heads need in
 * order to stay in sight.
 */
const styles = StyleSheet.create({
  list: { height: 400, borderWidth: 1, borderColor: theme.colorNeutral10 },
  button: { width: theme.touch, height: theme.touch, alignItems: 'center', justifyContent: 'center' },
});
