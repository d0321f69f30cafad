import { drawing } from './drawing';
import { projectGlyphs } from './projectGlyphs';
import { shape } from './shapes';

const drawings = new Map(
  Object.entries(projectGlyphs).map(([name, [width, path]]) => [
    name,
    drawing(width, 512, color => shape(path, color)),
  ]),
);

export const projectIcons = [...drawings.keys()];

/** The picture with this name. Projects without one, or with one that isn't known, have a list of tasks. */
export const projectIconOf = (name = '') => drawings.get(name) ?? drawings.get('tasks');
