import { fireEvent, render, screen } from '@testing-library/react-native';
import { links } from '../links';
import { WebPage } from './WebPage';

const open = jest.spyOn(links, 'open').mockResolvedValue(true);
const onMessage = jest.fn();
const onRestart = jest.fn();

function show(followsLinks = false) {
  jest.clearAllMocks();
  const page = {
    title: 'Rules',
    html: '<p>Rules</p>',
    script: '() => {}',
    onMessage,
    onRestart,
    followsLinks,
  };
  render(<WebPage {...page} />);
  return screen.getByLabelText('Rules');
}
/** Sends a message as the page's script does. The key is in the page that was sent to the phone's view. */
function post(message: string) {
  const view = show();
  const key = /nonce="(.+?)"/.exec(view.props.source.html)?.[1];
  fireEvent(view, 'message', { nativeEvent: { data: message.replace('KEY', String(key)) } });
}

test('a link to the web opens in the browser', () => {
  post('{"key":"KEY","link":"HTTPS://hoxly.example/a"}');
  expect(open.mock.calls).toEqual([['HTTPS://hoxly.example/a']]);
});

test.each([
  '{"key":"KEY","link":"tel:0901000001"}',
  '{"key":"KEY","link":"javascript:alert(\'https://hoxly.example\')"}',
  '{"key":"KEY","link":"/rules"}',
  '{"key":"KEY","link":7}',
  '{"link":"https://hoxly.example/a","message":"from a frame within the page"}',
  'null',
  'text',
])('the message %s is ignored', data => {
  post(data);
  expect(open).not.toHaveBeenCalled();
  expect(onMessage).not.toHaveBeenCalled();
});

test.each([
  ['about:blank', false, { loads: true, opens: false }],
  ['https://com.hoxly.app/', false, { loads: true, opens: false }],
  ['https://com.hoxly.app/terms', true, { loads: false, opens: false }],
  ['https://hoxly.example/a', false, { loads: false, opens: true }],
  ['https://hoxly.example/a', true, { loads: true, opens: false }],
  ['file:///data/tokens', true, { loads: false, opens: false }],
  ['tel:0901000001', true, { loads: false, opens: false }],
])('a page that redirects to %s, with links allowed: %s', (url, followsLinks, { loads, opens }) => {
  const { props } = show(followsLinks);
  expect(props.onShouldStartLoadWithRequest({ url })).toBe(loads);
  expect(open).toHaveBeenCalledTimes(opens ? 1 : 0);
});

test('a frame within the page loads where it is', () => {
  const request = { url: 'https://hoxly.example/film', isTopFrame: false };
  expect(show().props.onShouldStartLoadWithRequest(request)).toBe(true);
  expect(open).not.toHaveBeenCalled();
});

test.each([
  ['was left all the same', 'loadStart', 'https://hoxly.example/a'],
  ['was ended by the phone', 'renderProcessGone', 'https://com.hoxly.app/'],
])('a page that %s starts again', (_, event, url) => {
  const view = show();
  fireEvent(view, 'loadStart', { nativeEvent: { url: view.props.source.baseUrl } });
  expect(onRestart).not.toHaveBeenCalled();
  fireEvent(view, event, { nativeEvent: { url } });
  expect(onRestart).toHaveBeenCalledTimes(1);
});
