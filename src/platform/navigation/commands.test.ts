/*
 * Runs navigation commands on the shared state of the module and checks the resulting stacks, the
 * events told and the layouts still held. That state outlives each test, so a new root is set
 * before every one, and the events of this setup are thrown away. A table covers single commands,
 * and two further tests cover sequences.
 */
import { navigation } from './commands';
import { getShown, listen, screensOf } from './shown';
import type { Layout } from './types';

const layout = (id: string): Layout => ({ id, name: id });
/**
 * Writes each entry as its ids joined by commas, the lowest first. The setup gives 'a', 'b' and
 * 'm,n'.
 */
const stacks = () => getShown().entries.map(screensOf).map(String);

let events: string[] = [];
// Commands such as pop carry an id too, so they have to be left out by type.
listen(event => void (event.type !== 'command' && 'id' in event && events.push(`${event.type} ${event.id}`)));

/** Two screens on the root stack and, above them, a modal with two screens of its own. */
beforeEach(() => {
  navigation.setRoot({ stack: [layout('a'), layout('b')] });
  navigation.showModal(layout('m'));
  navigation.push('m', layout('n'));
  events = [];
});

// Each row holds a title, the command, the expected stacks and the expected events. A modal
// reports its screens first and itself last.
test.each<[string, () => void, string[], string[]]>([
  ['push below a modal', () => navigation.push('a', layout('c')), ['a', 'b', 'c', 'm,n'], []],
  ['push onto an unknown id', () => navigation.push('?', layout('c')), ['a', 'b', 'm,n,c'], []],
  ['pop below a modal', () => navigation.pop('b'), ['a', 'm,n'], ['popped b']],
  ['pop inside a modal', () => navigation.pop('n'), ['a', 'b', 'm'], ['popped n']],
  ['pop of a modal', () => navigation.pop('m'), ['a', 'b'], ['popped m', 'popped n', 'modalDismissed m']],
  ['pop of the lowest screen', () => navigation.pop('a'), ['a', 'b', 'm,n'], []],
  ['pop of what has gone', () => navigation.pop('?'), ['a', 'b', 'm,n'], []],
  ['popTo', () => navigation.popTo('a'), ['a', 'm,n'], ['popped b']],
  ['popTo what has gone', () => navigation.popTo('?'), ['a', 'b', 'm,n'], []],
  ['popToRoot', () => navigation.popToRoot('n'), ['a', 'b', 'm'], ['popped n']],
  [
    'dismissModal by a screen inside',
    () => navigation.dismissModal('n'),
    ['a', 'b'],
    ['popped m', 'popped n', 'modalDismissed m'],
  ],
  ['dismissModal of an ordinary screen', () => navigation.dismissModal('b'), ['a', 'b', 'm,n'], []],
  ['a new root', () => navigation.setRoot({ tabs: [layout('a'), layout('t')] }), ['a,t'], []],
])('%s', (_, command, expected, told) => {
  command();
  expect(stacks()).toEqual(expected);
  expect(events).toEqual(told);
  // Every screen has a layout, and no layout outlives its screen.
  expect([...getShown().layouts.keys()].sort()).toEqual(getShown().entries.flatMap(screensOf).sort());
});

test('closes a screen below another one that has opened since', () => {
  navigation.push('b', layout('c'));
  navigation.pop('b');
  expect(stacks()).toEqual(['a', 'c', 'm,n']);
});

test('pops down to a tab, never below the last screen', () => {
  navigation.setRoot({ tabs: [layout('home'), layout('more')] });
  for (const id of ['x', 'y']) navigation.push('home', layout(id));
  // Both tabs are one entry with an id of its own, so 'more' isn't found in the stack and only the
  // first entry is kept: x and y go. The pop that follows changes nothing, because the lowest
  // entry stays.
  navigation.popTo('more');
  navigation.pop('home');
  expect(stacks()).toEqual(['home,more']);
  expect(navigation.back()).toBe(false);
});
