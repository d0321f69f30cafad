import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { GroupHead } from './GroupHead';
import { toGroups, useFolds } from './groups';
import { LongList } from './LongList';

const rows = ['Mon 7:00', 'Tue 8:00', 'Mon 9:00'];
const groups = [...toGroups(rows, row => row.slice(0, 3)), { key: 'Wed', rows: [] }];

function List() {
  const folds = useFolds(groups);
  return (
    <LongList
      rows={rows}
      keyOf={row => row}
      renderRow={row => <Text>{row}</Text>}
      grouping={{
        groups: folds.groups,
        renderHead: ({ key }) => (
          <GroupHead title={key} isOpen={folds.isOpen(key)} onPress={() => folds.toggle(key)} />
        ),
      }}
    />
  );
}

const shown = () => screen.getAllByText(/^(Mon|Tue|Wed)/).map(text => text.children.join(''));

test('rows stand below the head of their group, which folds', async () => {
  render(<List />);
  expect(shown()).toEqual(['Mon', 'Mon 7:00', 'Mon 9:00', 'Tue', 'Tue 8:00', 'Wed']);
  const user = userEvent.setup();
  await user.press(screen.getByRole('button', { name: 'Mon', expanded: true }));
  expect(shown()).toEqual(['Mon', 'Tue', 'Tue 8:00', 'Wed']);
});
