import { paint } from '@/theme/palette';
import { dot, line, place, rect, shape } from './shapes';

type Point = readonly [x: number, y: number];

/** The three colleagues who appear in the illustrations. */
const people = {
  an: { skin: '#FFCDB2', shade: '#F2B092', hair: paint.ink, shirt: paint.blue, sleeve: '#5E97EF' },
  binh: { skin: '#E5A17E', shade: '#D08A66', hair: '#3A2A3E', shirt: paint.peach, sleeve: '#F09A76' },
  chi: { skin: '#FFCDB2', shade: '#F2B092', hair: '#4A3350', shirt: paint.green, sleeve: '#35BF7C' },
} as const;
type Person = keyof typeof people;

const fringes: Readonly<Record<Person, string>> = {
  an: 'M-25 4c-6-42 56-42 50 0-4-10-8-16-14-18-10 6-24 4-30 4-3 4-5 8-6 14z',
  binh: 'M-25 4c-6-42 56-42 50 0-4-12-14-18-25-18s-21 6-25 18z',
  chi: 'M-25 4c-6-42 56-42 50 0-14 0-24-6-30-15-4 8-10 13-20 15z',
};

/** What is behind the face: long hair or a bun. */
function backHair(who: Person, length: number) {
  const { hair } = people[who];
  if (who === 'chi') return rect(-28, -26, 56, length, 24, hair);
  return who === 'binh' ? dot(0, -30, 11, hair) : '';
}

const face = (who: Person) => dot(0, 0, 24, people[who].skin) + shape(fringes[who], people[who].hair);

export const hand = (who: Person, [x, y]: Point) => dot(x, y, 11, people[who].skin);

/** A person from the waist up. x and y are the centre of the head; elbow and hand are relative to it. */
export function person(who: Person, x: number, y: number, elbow: Point, wrist: Point) {
  const { shade, shirt, sleeve } = people[who];
  const shoulder = elbow[0] < 0 ? -32 : 32;
  return place(
    x,
    y,
    backHair(who, 68) +
      shape('M-46 190V76a40 40 0 0 1 40-40h12a40 40 0 0 1 40 40v114z', shirt) +
      shape('M-10 12h20v26a10 10 0 0 1-20 0z', shade) +
      face(who) +
      line(`M${shoulder} 78L${elbow} ${wrist}`, sleeve, 20) +
      hand(who, wrist),
  );
}

/** A face in a map pin, whose tip is at x and y. */
export const pin = (who: Person, x: number, y: number) =>
  place(
    x,
    y - 64,
    shape('M0 64C-22 40-38 20-38-4a38 38 0 0 1 76 0c0 24-16 44-38 68z', people[who].shirt) +
      dot(0, -4, 30, paint.white) +
      place(0, 0, backHair(who, 52) + face(who), { scale: 0.76 }),
  );
