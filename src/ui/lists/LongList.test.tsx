import type { FlashListRef } from '@shopify/flash-list';
import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { LongList } from './LongList';

test('a head that can’t be drawn leaves the rows and the other heads', () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const rows = ['an', 'bình'];
  render(
    <LongList
      rows={rows}
      keyOf={name => name}
      renderRow={name => <Text>{name}</Text>}
      grouping={{
        groups: rows.map(name => ({ key: name, rows: [name] })),
        renderHead({ key }) {
          if (key === 'an') throw new Error('unreadable');
          return <Text>Head of {key}</Text>;
        },
      }}
    />,
  );
  expect(screen.getByText('an')).toBeOnTheScreen();
  expect(screen.getByText('Head of bình')).toBeOnTheScreen();
});

test('a row that can’t be drawn leaves the others, and shows once it can', () => {
  const told = jest.spyOn(console, 'error').mockReturnValue();
  const list = (...names: readonly (string | undefined)[]) => (
    <LongList
      rows={names.map((name, id) => ({ id, name }))}
      keyOf={({ id }) => String(id)}
      renderRow={({ name }) => <Text>{(name as string).toUpperCase()}</Text>}
    />
  );
  const { rerender } = render(list('an', undefined, 'châu'));
  expect(screen.getAllByText(/./).map(text => text.children.join(''))).toEqual(['AN', 'CHÂU']);
  rerender(list('an', 'bình', 'châu'));
  expect(screen.getByText('BÌNH')).toBeOnTheScreen();
  expect(told).toHaveBeenCalled();
});

test('a list scrolls with each press on a group, and never because others arrive', () => {
  const ref = createRef<FlashListRef<string>>();
  const list = (names: readonly string[], current?: { readonly key: string }) => (
    <LongList
      ref={ref}
      rows={names}
      keyOf={name => name}
      renderRow={name => <Text>{name}</Text>}
      grouping={{
        groups: names.map(name => ({ key: name, rows: [name] })),
        renderHead: ({ key }) => <Text>Head of {key}</Text>,
        current,
      }}
    />
  );
  const { rerender } = render(list(['bình', 'châu']));
  const scroll = jest.spyOn(ref.current as FlashListRef<string>, 'scrollToIndex').mockResolvedValue();
  const pressed = { key: 'châu' };
  rerender(list(['bình', 'châu'], pressed));
  rerender(list(['an', 'bình', 'châu'], pressed));
  expect(scroll).toHaveBeenCalledTimes(1);
  rerender(list(['an', 'bình', 'châu'], { key: 'châu' }));
  expect(scroll).toHaveBeenCalledTimes(2);
  expect(scroll).toHaveBeenLastCalledWith(expect.objectContaining({ index: 4 }));
});
