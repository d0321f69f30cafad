const families = ['Nguyễn', 'Trần', 'Lê', 'Phạm', 'Hoàng', 'Võ', 'Đặng', 'Bùi'];
const middles = ['Minh', 'Thị Bích', 'Hoàng', 'Quỳnh', 'Văn', 'Ngọc', 'Gia'];
const names = ['An', 'Ngọc', 'Phúc', 'Hương Giang', 'Dũng', 'Linh', 'Khôi', 'Thảo', 'Sơn'];

const pick = (list: readonly string[], index: number) => list[index % list.length];

export const people = Array.from({ length: 1000 }, (_, index) => ({
  id: index + 1,
  name: `${pick(families, index)} ${pick(middles, index)} ${pick(names, index)}`,
}));
