/*
 * Shows list rows, a paged list in each state of loading, and buttons that open the chooser
 * screens. The paged states come from a table whose entries name just what differs from an empty,
 * idle list; a small wrapper adds the rest. Its handlers do nothing, so a state stays as it is
 * however often it is pulled or retried. The buttons navigate to real routes with sample
 * parameters.
 */
import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconListSelected } from '@/icons/lists';
import { IconRowChevron } from '@/icons/signs';
import { Messages } from '@/messages/lists';
import { gotoRoute } from '@/services/navigation';
import { EmployeeRow } from '@/subjects/employees/EmployeeRow';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { doNothing } from './handlers';
import { people } from './people';
import { Section, Specimen } from './Section';

type Person = (typeof people)[number];
/**
 * Taken from the props of PagedList for this kind of row, so a change to that component shows up
 * here as a type error.
 */
type Pages = ComponentProps<typeof PagedList<Person>>['pages'];
type Held = Partial<Pages>;

/**
 * Four rows are enough to show the foot of the list below them.
 */
const rows = people.slice(0, 4);
const error = new Error('Network request failed');

/**
 * Rows decide how a state reads: 'first' without rows is an empty start, while 'first' with stale
 * rows is a new search over old results. The empty entry means loaded, with nothing found.
 */
const states: Readonly<Record<string, Held>> = {
  'The first page is on its way': { loading: 'first' },
  'The first page failed': { failure: { load: 'first', error } },
  Empty: {},
  'The next page is on its way': { rows, loading: 'more' },
  'The next page failed': { rows, failure: { load: 'more', error } },
  'Another search is on its way': { rows, loading: 'first', isStale: true },
};

function List({ renderRow, ...held }: Held & { readonly renderRow: (person: Person) => ReactElement }) {
  // The given fields are spread last so that they win: { rows, loading: 'more' } replaces the
  // empty rows and leaves isStale false.
  const pages: Pages = {
    rows: [],
    isStale: false,
    keyOf: ({ id }) => String(id),
    reload: doNothing,
    more: doNothing,
    retry: doNothing,
    ...held,
  };
  return (
    <View style={styles.list}>
      <PagedList pages={pages} renderRow={renderRow} />
    </View>
  );
}

/**
 * Takes the first of the people and adds the contact details an employee row can show.
 */
const person = { ...people[0], id: 1, position: 'Phục vụ', phone: '0901000001', email: 'an@example.com' };
/**
 * Spread before the other props, so a row that sets isChosen itself overrides the false given
 * here.
 */
const press = { onPress: doNothing, isChosen: false };

/**
 * Each key is the text of a button and each value its press handler. Routes get their choices
 * either as data, as with the time zones, or as the name of an api to read them from.
 */
const choosers = {
  // The selected person is the third, which lies within the 200 passed as data and so can be found
  // in the list.
  Picker: () => gotoRoute('PICKER', { data: people.slice(0, 200), search: true, selectedItem: people[2] }),
  'Picker, several': () => gotoRoute('PICKER', { api: 'position/list', multiSelect: true }),
  'Picker of time zones': () =>
    gotoRoute('PICKER', {
      data: ['Asia/Ho_Chi_Minh', 'Asia/Tokyo', 'Europe/Paris'],
      timezone: true,
      search: true,
    }),
  'Filter by month': () => gotoRoute('FILTER_MONTH', {}),
  'Filter by shift': () => gotoRoute('FILTER_SHIFT', {}),
  'Filter by branch, several': () => gotoRoute('FILTER_BRANCH', { multi: true }),
  'General filter': () =>
    gotoRoute('GENERAL_FILTER', {
      parents: ['region', 'branch', 'department', 'employee', 'level'],
      multiSelect: { branch: true, level: true },
      customData: { level: { name: Messages.position, data: people.slice(0, 3) } },
    }),
};

export const Lists = () => (
  <Section title="Lists">
    <Specimen title="Rows">
      <ListRow label="Quận 1" right={<IconRowChevron color={theme.colorNeutral40} />} onPress={doNothing} />
      <ListRow
        label="Quận 1"
        note="Miền Nam"
        choice="radio"
        isChosen
        right={<IconListSelected />}
        onPress={doNothing}
      />
      <EmployeeRow employee={person} {...press} />
      <EmployeeRow employee={{ ...person, is_not_login_before: 1 }} {...press} />
      <EmployeeRow employee={person} {...press} multiSelect isChosen />
      <EmployeeRow employee={person} {...press} isNormalList />
    </Specimen>
    {Object.entries(states).map(([title, held]) => (
      <Specimen key={title} title={title}>
        <List {...held} renderRow={({ name }) => <ListRow label={name} onPress={doNothing} />} />
      </Specimen>
    ))}
    <Specimen title="Choosers">
      {Object.entries(choosers).map(([label, onPress]) => (
        <AppButton key={label} bordered label={label} onPress={onPress} />
      ))}
    </Specimen>
  </Section>
);

/**
 * PagedList scrolls by itself, so it needs a bounded height inside the scrolling page.
 */
const styles = StyleSheet.create({
  list: { height: 300, borderWidth: 1, borderColor: theme.colorNeutral10 },
});
