import { renameSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** A QR code that says "HOXLY-7". */
const code = `
#######.#.###.#######
#.....#...##..#.....#
#.###.#.##.#..#.###.#
#.###.#.##..#.#.###.#
#.###.#.#..#..#.###.#
#.....#..####.#.....#
#######.#.#.#.#######
...........##........
####..#.######..###.#
..#....##..#####.#...
..#####.#.##......###
....#..##.##..##.#.#.
..#####.#...#....##.#
........####..#####.#
#######..####...#....
#.....#..##......####
#.###.#...#.######.##
#.###.#.##.#..#..###.
#.###.#.##..#.##..#..
#.....#.#....#.#....#
#######.###..#...#...
`
  .trim()
  .split('\n');

const [WIDTH, HEIGHT, DOT] = [480, 640, 12];
const [LEFT, TOP] = [(WIDTH - code.length * DOT) / 2, (HEIGHT - code.length * DOT) / 2];
const [DARK, BRIGHT] = [16, 235];

/** The code on a bright background. The left edge is dark, so that a mirrored picture can be recognised. */
function shade(x: number, y: number) {
  const dot = code[Math.floor((y - TOP) / DOT)]?.[Math.floor((x - LEFT) / DOT)];
  return dot === '#' || x < WIDTH / 5 ? DARK : BRIGHT;
}

/** Writes the video that Chromium uses as its camera, and returns the path of the file. */
export function writeVideo() {
  const light = Buffer.from(
    Array.from({ length: WIDTH * HEIGHT }, (_, at) => shade(at % WIDTH, Math.floor(at / WIDTH))),
  );
  const noColor = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  const file = join(tmpdir(), 'hoxly-camera.y4m');
  const head = `YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420mpeg2\nFRAME\n`;
  // A browser of another worker may be reading it.
  const draft = `${file}.${process.pid}`;
  writeFileSync(draft, Buffer.concat([Buffer.from(head), light, noColor]));
  renameSync(draft, file);
  return file;
}
