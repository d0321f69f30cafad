import { createFileNameFromPath, getFileNameFromPath } from './fileNames';

test.each([
  ['/data/cache/a.b/photo.jpg', 'photo.jpg', 'file_31-12-pmt2024.jpg'],
  ['photo', 'photo', 'file_31-12-pmt2024.photo'],
  ['', '', 'file_31-12-pmt2024.'],
])('the path "%s" gives the names %s and %s', (path, name, created) => {
  expect([getFileNameFromPath(path), createFileNameFromPath(path, new Date(2024, 11, 31, 13))]).toEqual([
    name,
    created,
  ]);
});
