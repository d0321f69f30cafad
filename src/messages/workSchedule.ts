import { texts } from './catalogue';

/** Appointments of the company's schedule. */
export const Messages = texts({
  call_number: ['Call {number}?', 'Gọi đến số {number}?'],
  color: ['Color', 'Màu sắc'],
  open_link: ['Go to {link}?', 'Chuyển đến liên kết {link}?'],
  tasks: ['Appointment', 'Giao việc'],
});

/** The colours in which appointments are marked. */
export const Colors = texts({
  '#888888': ['Grey', 'Xám'],
  '#F44336': ['Red', 'Đỏ'],
  '#EF6C00': ['Orange', 'Cam'],
  '#43A047': ['Green', 'Xanh'],
  '#009688': ['Teal', 'Lục'],
  '#2196F3': ['Blue', 'Xanh dương'],
  '#3F51B5': ['Indigo', 'Chàm'],
  '#673AB7': ['Deep purple', 'Tím đậm'],
  '#785548': ['Brown', 'Nâu'],
  '#827717': ['Olive', 'Ôliu'],
  '#78909C': ['Blue grey', 'Xanh xám'],
  '#9C27B0': ['Purple', 'Tím'],
  '#8A2731': ['Crimson', 'Đỏ thẫm'],
  '#6A5E72': ['Plum', 'Mận'],
  '#BF1959': ['Pink', 'Hồng'],
  '#486B7A': ['Slate', 'Đá phiến'],
  '#010101': ['Black', 'Đen'],
  '#FAB3AE': ['Light red', 'Đỏ nhạt'],
  '#F8C499': ['Light orange', 'Cam nhạt'],
  '#CDC8A2': ['Light olive', 'Ôliu nhạt'],
  '#B3D9B5': ['Light green', 'Xanh nhạt'],
  '#A6D5FA': ['Light blue', 'Xanh dương nhạt'],
  '#D7A8DF': ['Light purple', 'Tím nhạt'],
});
