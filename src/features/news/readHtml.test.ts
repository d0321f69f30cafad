import { readHtml } from './readHtml';

const link = '<a href="https://hoxly.example/?q=Lan%26Anh%2B1">Đăng ký</a>';

test.each([
  ['a link leads where its author has meant', link, link],
  ['an encoded text is decoded once', encodeURIComponent(link), link],
  ['a lone sign stays', 'Giảm 50%', 'Giảm 50%'],
])('%s', (_, stored, read) => {
  expect(readHtml(stored)).toBe(read);
});
