import { line, place } from './shapes';

/** Drawn as paths, so that they look the same with any font. Each is 4 wide and 6 high. */
const letters: Readonly<Record<string, string>> = {
  A: 'M.1 6L2 0l1.9 6M.8 4.2h2.4',
  C: 'M3.6 1.6a1.8 1.8 0 0 0-3.5.6v1.6a1.8 1.8 0 0 0 3.5.6',
  D: 'M.2 0v6h1a2.4 2.4 0 0 0 2.4-2.4V2.4A2.4 2.4 0 0 0 1.2 0z',
  F: 'M3.4 0H.3v6M.3 3h2.6',
  L: 'M.5 0v6h3',
  M: 'M.1 6V0L2 3.6 3.9 0v6',
  N: 'M.3 6V0l3.3 6V0',
  O: 'M.1 1.9a1.8 1.8 0 0 1 3.6 0v2.2a1.8 1.8 0 0 1-3.6 0z',
  P: 'M.3 6V0h1.6a1.75 1.75 0 0 1 0 3.5H.3',
  S: 'M3.5 1.2C2.8-.4.3-.2.3 1.5S3.6 2.9 3.6 4.5 1 6.4.2 4.9',
  X: 'M.1 0l3.6 6M3.7 0L.1 6',
  Y: 'M.1 0L2 3.2 3.9 0M2 3.2V6',
};

export const writing = (x: number, y: number, word: string, color: string, scale: number) =>
  [...word]
    .map((letter, index) =>
      place(x + index * 5.2 * scale, y, line(letters[letter] ?? '', color, 1.3), { scale }),
    )
    .join('');
