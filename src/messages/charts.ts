import { texts } from './catalogue';

export const Messages = texts({
  zoom_in: ['Zoom in', 'Phóng to'],
  zoom_out: ['Zoom out', 'Thu nhỏ'],
});
