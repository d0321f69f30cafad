/*
 * Covers how line feeds in stored texts become breaks, and how the web view loads an address. The
 * network is mocked, so each reply is set by the test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { refresh } from '@/records/refresh';
import { HtmlWebView } from './HtmlWebView';
import { replaceLineFeeds } from './lineFeeds';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`. The inner arrow function reads this one when a request is sent.
 */
const mockSend = jest.fn();
jest.mock('@/platform/network/http', () => ({ send: (request: unknown) => mockSend(request) }));

// The `|` takes the place of the tag, so the breaks can be seen.
test.each([
  ['One\nTwo\r\nThree', 'One|Two|Three'],
  ['One\n<b>Two</b>\nThree', 'One|<b>Two</b>|Three'],
  ['<ul>\n  <li>One</li>\n  <li>Two</li>\n</ul>\n', '<ul><li>One</li><li>Two</li></ul>'],
  ['<img\nsrc="a.png">', '<img\nsrc="a.png">'],
  ['1 < 2\nand\n3 > 2', '1 < 2|and|3 > 2'],
  ['<style>a {}\nb {}</style><pre>One\nTwo</pre>', '<style>a {}\nb {}</style><pre>One\nTwo</pre>'],
])('%j reads as %j', (html, read) => {
  expect(replaceLineFeeds(html, '|')).toBe(read);
});

// An unclosed tag must match to the end of the text; searching again from each `<` would take
// quadratic time.
test.each(['<', '<a'])('a text of nothing but %j opens at once', mark => {
  const start = performance.now();
  replaceLineFeeds(mark.repeat(200_000), '|');
  expect(performance.now() - start).toBeLessThan(1000);
});

test('an address that fails can be tried again', async () => {
  mockSend
    .mockResolvedValueOnce({ status: 404, text: async () => 'Not found' })
    .mockResolvedValueOnce({ status: 200, text: async () => '<p>Terms</p>' });
  render(<HtmlWebView source={{ url: 'https://hoxly.example/terms' }} />);
  fireEvent.press(await screen.findByRole('button', { name: /try/i }));
  expect((await screen.findByLabelText('Content')).props.source.html).toContain('<p>Terms</p>');
  expect(mockSend).toHaveBeenCalledWith(expect.objectContaining({ headers: {} }));
  // Whoever is in the middle of that page stays there.
  await act(async () => refresh());
  expect(mockSend).toHaveBeenCalledTimes(2);
});
