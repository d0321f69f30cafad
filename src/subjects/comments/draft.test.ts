/*
 * Checks both directions of a comment's text without drawing anything: from typing through `type`
 * and `mention` to the raw form of `toRaw`, and from raw content to the pieces of `readContent`.
 * The drafts are mostly built letter by letter, because `type` compares each text with the one
 * before.
 */
import { readContent } from './comment';
import { type Draft, getWanted, mention, noDraft, toRaw, type } from './draft';

const binh = { id: 7, name: 'Trần Thu Bình' };
const an = { id: 8, name: 'An' };

/** Types a text letter by letter; a name in angle brackets is chosen from the list. */
function write(text: string, draft: Draft = noDraft) {
  return text.split(/(<\w+>)/).reduce((now, part) => {
    if (part.startsWith('<')) return mention(type(now, `${now.text}@x`), part === '<binh>' ? binh : an);
    return [...part].reduce((typed, letter) => type(typed, typed.text + letter), now);
  }, draft);
}

test('people become numbers in the order in which they were chosen, each only once', () => {
  const draft = write('Chào <binh>và <an>\nnhờ <binh>');
  expect(draft.text).toBe('Chào @Trần Thu Bình và @An \nnhờ @Trần Thu Bình ');
  expect(toRaw(draft)).toEqual({ content: 'Chào {0} và {1} <br/>nhờ {0} ', mention_ids: [7, 8] });
});

test('a typed number in brackets doesn’t turn into a name', () => {
  const { content, mention_ids } = toRaw(write('{0} của <an>'));
  const mention_users = mention_ids.map(() => an);
  const pieces = readContent({ id: 1, type: 'comment', content, mention_users, created_at: '' });
  expect(pieces.map(({ isFilled }) => isFilled)).toEqual([false, true, false]);
});

test('a mention moves with the text around it, and typing into it makes it a text', () => {
  const draft = write('<an>và <binh>');
  expect(toRaw(type(draft, `Ơi ${draft.text}`))).toMatchObject({ content: 'Ơi {0} và {1} ' });
  const broken = type(draft, draft.text.replace('Thu', 'Th'));
  expect(toRaw(broken)).toEqual({ content: '{0} và @Trần Th Bình ', mention_ids: [8] });
});

test.each([
  ['nhờ @bì', 'bì'],
  ['@Bình', 'Bình'],
  ['nhờ @', ''],
  ['an@example', ''],
  ['nhờ @bình nhé', ''],
])('in "%s" the name looked for is "%s"', (text, name) => {
  expect(getWanted({ text, mentions: [] })).toBe(name);
});

test.each([
  ['{1} duyệt<br/>giúp {0} ||', ['Bình', ' duyệt\ngiúp ', '{1}', ' ||']],
  ['100% {5}', ['100% ', '{5}']],
  ['Ch%C3%A0o%20{1}', ['Chào ', 'Bình']],
  ['https://a.vn/?file=A%26B%20plan.pdf', ['https://a.vn/?file=A%26B%20plan.pdf']],
  ['đổi {2} thành {1}', ['đổi ', ' thành ', 'Bình']],
])('"%s" is read as %j', (content, texts) => {
  const mention_users = [{ name: '{1}' }, { name: 'Bình' }, { name: '' }];
  const pieces = readContent({ id: 1, type: 'comment', content, mention_users, created_at: '' });
  expect(pieces.map(({ text }) => text)).toEqual(texts);
});
