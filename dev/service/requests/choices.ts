/** What the forms of requests let people choose from, beside people, units and shifts. */

export const paymentTypes = [
  { id: 501, value: 0, name: 'Chuyển khoản' },
  { id: 502, value: 1, name: 'Tiền mặt' },
];

/** By the type of the request. */
export const subTypes: Readonly<Record<string, readonly { id: number; value: string; label: string }[]>> = {
  'general-request-form': [
    { id: 511, value: 'equipment', label: 'Đề nghị mua sắm' },
    { id: 512, value: 'event', label: 'Chi phí sự kiện' },
  ],
  'advance-reimbursement': [
    { id: 521, value: 'company-advance', label: 'Tạm ứng' },
    { id: 522, value: 'reimbursement', label: 'Hoàn ứng' },
  ],
};

export const advanceGroups = [
  { id: 531, name: 'Công tác phí' },
  { id: 532, name: 'Chi phí bán hàng' },
];

/** By the name of their parent. */
export const allowances: Readonly<Record<string, readonly { id: number; name: string }[]>> = {
  'tam-ung': [
    { id: 541, name: 'Ứng lương giữa tháng' },
    { id: 542, name: 'Ứng lương đột xuất' },
  ],
  'ky-luat': [
    { id: 551, name: 'Đi muộn quá số lần cho phép' },
    { id: 552, name: 'Làm hỏng tài sản' },
  ],
  thuong: [
    { id: 561, name: 'Thưởng doanh số' },
    { id: 562, name: 'Thưởng nóng' },
  ],
  'suat-an': [
    { id: 571, name: 'Cơm trưa' },
    { id: 572, name: 'Cơm chay' },
  ],
};

export const overtimeTypes = [
  { id: 581, name: 'Ngày thường', ratio: 150 },
  { id: 582, name: 'Ngày lễ', ratio: 300 },
];

/** `value`: 0 for one day, 1 for several, more for a part of a day. */
export const dayOffKinds = [
  { id: 591, name: 'in_day', value: 0, number_day: 1 },
  { id: 592, name: 'many_day', value: 1, number_day: 1 },
  { id: 593, name: 'day_12', value: 2, number_day: 0.5 },
  { id: 594, name: 'day_14', value: 3, number_day: 0.25 },
];

/** The kinds of leave. The last one isn't paid. */
export const leaveTypes = [
  { id: 601, name: 'Phép năm', type_onleave: 1, accumulating_by_month: 0 },
  { id: 602, name: 'Nghỉ ốm', type_onleave: 1, accumulating_by_month: 1 },
  { id: 603, name: 'Nghỉ không lương', type_onleave: 0, accumulating_by_month: 1 },
];
