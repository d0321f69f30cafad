import {
  convertContentToEncode,
  formatCode,
  getDecodeUriContent,
  handleDefaultEmail,
  handleDefaultEmailPhone,
  handleDefaultPhone,
  maskString,
  unsignedString,
} from './text';
import { textOf } from './textOf';

test.each([
  ['1234', '1234'],
  ['12345', '12345'],
  ['+84901234567', '090*****67'],
  ['an@hoxly.example', 'an@***********le'],
])('%s is masked as %s', (text, masked) => {
  expect(maskString(text)).toBe(masked);
});

test.each([
  ['8411123456789', ''],
  ['+8411123456789', ''],
  ['011123456789', ''],
  ['11123456789', ''],
  ['1112345678', '1112345678'],
  ['+84901234567', '+84901234567'],
])('the phone number %s is shown as "%s"', (phone, shown) => {
  expect(handleDefaultPhone(phone)).toBe(shown);
});

test.each([
  ['+84901234567@user.hoxly.example', ''],
  ['an2@user.hoxly.example', 'an2@user.hoxly.example'],
  ['an@hoxly.example', 'an@hoxly.example'],
  [undefined, ''],
])('the e-mail address %s is shown as "%s"', (email, shown) => {
  expect(handleDefaultEmail(email)).toBe(shown);
});

test('a person is shown by what is their own', () => {
  const generated = { phone: '8411123456789', email: 'an@hoxly.example' };
  expect(handleDefaultEmailPhone(generated)).toBe('an@hoxly.example');
  const both = { username: '0901234567', email: 'an@hoxly.example' };
  expect([handleDefaultEmailPhone(both), handleDefaultEmailPhone(both, false)]).toEqual([
    '0901234567',
    'an@hoxly.example',
  ]);
});

test.each([
  ['Đặng Thuỷ Tiên, Ưng Ỷ, đường Nguyễn Huệ', 'Dang Thuy Tien, Ung Y, duong Nguyen Hue'],
  ['ẲẴẶ ỄỆ ỖỘ ỠỢ ỮỰ ỸỴ Ĩ', 'AAA EE OO OO UU YY I'],
  ['François, Zoë 12%', 'François, Zoë 12%'],
])('%s is searched for as %s', (text, plain) => {
  expect(unsignedString(text)).toBe(plain);
});

test.each([
  ['Ca hành chính', 'CA_HANH_CHINH'],
  ['  Đêm   #2 (kho)  ', 'DEM_2_KHO'],
  ['###', ''],
  [undefined, ''],
])('the code of "%s" is "%s"', (name, code) => {
  expect(formatCode(name)).toBe(code);
});

test.each([
  ['Chào\n"bạn" 👋', '"Chào<br/>\\"bạn\\" 👋"'],
  ['C:\\new', '"C:\\\\new"'],
  [undefined, '""'],
])('%j is sent as %s', (text, content) => {
  expect(decodeURIComponent(convertContentToEncode(text))).toBe(content);
});

test.each([
  ['100%25%20xong', '100% xong'],
  ['100% xong', '100% xong'],
])('%s is read as %s', (content, text) => {
  expect(getDecodeUriContent(content)).toBe(text);
});

test.each([
  [
    '<p>Muối &#60;5 g &#38; tiêu</p><p>&quot;Phở&quot; của cô Ba&#39;s</p>',
    'Muối <5 g & tiêu\n"Phở" của cô Ba\'s',
  ],
  ['Ba&#x27;s &#128077; &amp;lt;', "Ba's 👍 &lt;"],
  ['&#0; &#99999999; &constructor; & #5;', '&#0; &#99999999; &constructor; & #5;'],
  ['<b>Kho</b> a<b', 'Kho a<b'],
])('people read %s as %j', (html, text) => {
  expect(textOf(html)).toBe(text);
});

test('a text full of unclosed marks is read at once', () => {
  const start = performance.now();
  textOf('<'.repeat(200_000));
  expect(performance.now() - start).toBeLessThan(1000);
});
