/** The types of requests, in the order in which people choose one. */

const known: Readonly<Record<string, string>> = {
  onleave: 'Nghỉ phép',
  'employee-shift': 'Sửa giờ chấm công',
  'late-soon': 'Đi muộn về sớm',
  overtime: 'Tăng ca',
  'shift-change': 'Đổi ca làm',
  'register-shift': 'Đăng ký ca làm',
  'business-trip': 'Công tác',
  advance: 'Ứng lương',
  'advance-reimbursement': 'Tạm ứng - Hoàn ứng',
  payment: 'Thanh toán',
  'payment-cost': 'Thanh toán chi phí',
  purchase: 'Mua hàng',
  'general-request-form': 'Phiếu đề nghị',
  'borrow-vehicle': 'Sử dụng xe',
  'borrow-items': 'Mượn thiết bị',
  meal: 'Suất ăn',
  bonus: 'Khen thưởng',
  discipline: 'Kỷ luật',
  'quit-work': 'Nghỉ việc',
};

interface More {
  readonly is_required?: number;
  readonly is_format_number?: number;
  readonly description?: string;
  readonly options?: readonly { readonly id: number; readonly label: string }[];
}

const field = (alias: string, type: string, field_name: string, more: More = {}) => ({
  alias,
  type,
  field_name,
  is_required: 0,
  ...more,
});

/** A type that the company has added, with each kind of field. */
export const uniform = {
  value: 'uniform',
  label: 'Cấp đồng phục',
  name: 'Cấp đồng phục',
  fields: [
    field('size', 'select', 'Cỡ áo', {
      is_required: 1,
      options: ['S', 'M', 'L', 'XL'].map((label, at) => ({ id: at + 1, label })),
    }),
    field('pieces', 'number', 'Số lượng', { is_required: 1, is_format_number: 1 }),
    field('needed_on', 'date', 'Cần trước ngày', { is_required: 1 }),
    field('collected_at', 'time', 'Giờ đến nhận'),
    field('collected_by', 'employee', 'Người nhận thay', { description: 'Để trống nếu tự đến nhận.' }),
    field('place', 'text', 'Nơi nhận'),
    field('remark', 'textarea', 'Ghi chú thêm'),
  ],
};

const shortcuts = [
  { label: 'Nghỉ ốm', value: 'sick', setting: { is_shortcut: 1, onleave_types: [602] } },
  { label: 'Nghỉ khác', value: 'other', setting: { is_shortcut: 1, onleave_types: [] } },
];

export const requestTypes = [
  ...Object.entries(known).map(([value, label]) => ({
    value,
    label,
    name: label,
    parent_type: null,
    sub_types: value === 'onleave' ? shortcuts : [],
  })),
  { ...uniform, parent_type: null, sub_types: [] },
];
