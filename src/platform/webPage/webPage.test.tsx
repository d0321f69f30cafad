import { fireEvent, render, screen } from '@testing-library/react-native';
import { links } from '../links';
import { WebPage } from './WebPage';

const open = jest.spyOn(links, 'open').mockResolvedValue(true);
const onMessage = jest.fn();

function show(followsLinks = false) {
  jest.clearAllMocks();
  const page = { title: 'Rules', html: '<p>Rules</p>', script: '() => {}', onMessage, followsLinks };
  render(<WebPage {...page} />);
  return screen.getByLabelText('Rules');
}
const post = (data: unknown) => fireEvent(show(), 'message', { nativeEvent: { data } });

test('a link to the web opens in the browser', () => {
  post('{"link":"HTTPS://hoxly.example/a"}');
  expect(open.mock.calls).toEqual([['HTTPS://hoxly.example/a']]);
});

test.each([
  '{"link":"tel:0901000001"}',
  '{"link":"javascript:alert(\'https://hoxly.example\')"}',
  '{"link":"/rules"}',
  '{"link":7}',
  'null',
  'text',
])('the message %s is ignored', data => {
  post(data);
  expect(open).not.toHaveBeenCalled();
  expect(onMessage).not.toHaveBeenCalled();
});

test.each([
  ['about:blank', false, { loads: true, opens: false }],
  ['https://hoxly.example/a', false, { loads: false, opens: true }],
  ['https://hoxly.example/a', true, { loads: true, opens: false }],
  ['file:///data/tokens', true, { loads: false, opens: false }],
  ['tel:0901000001', true, { loads: false, opens: false }],
])('a page that redirects to %s, with links allowed: %s', (url, followsLinks, { loads, opens }) => {
  const { props } = show(followsLinks);
  expect(props.onShouldStartLoadWithRequest({ url, isTopFrame: true })).toBe(loads);
  expect(open).toHaveBeenCalledTimes(opens ? 1 : 0);
});
