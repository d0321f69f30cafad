import { getAvatarUrl } from './pictures';

test.each([
  [{ user_id: 5, _id: 'x' }, 3, /static.*\/api\/upload\/user-avatar\/5\/\?v=3$/],
  [{ id: 'a/b' }, undefined, /\/user-avatar\/a%2Fb\/$/],
  [{ rid: 'r1', id: 5 }, 3, /chat.*\/room-avatar\/r1\?ts=3$/],
])('the picture of %j', (record, version, url) => {
  expect(getAvatarUrl(record, version)).toMatch(url);
});

test('there is no picture without a person', () => {
  expect([getAvatarUrl(), getAvatarUrl({})]).toEqual(['', undefined]);
});
