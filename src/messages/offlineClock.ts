import { texts } from './catalogue';

export const Messages = texts({
  have_no_offline_data: ['You have no offline data', 'Bạn không có dữ liệu chấm công ngoại tuyến'],
  offline_clock_needs_user: [
    'Your clock in/out was not saved, because the app has not loaded your employee details yet. Please connect to the internet and open the app again.',
    'Lần chấm công này chưa được lưu vì ứng dụng chưa tải được thông tin nhân viên của bạn. Vui lòng kết nối internet rồi mở lại ứng dụng.',
  ],
  offline_clock_not_kept: [
    'Your clock in/out was not saved. Please make sure that your device has free space, then try again.',
    'Lần chấm công này chưa được lưu. Vui lòng kiểm tra dung lượng trống của thiết bị rồi thử lại.',
  ],
  offline_clock_other: ['{what} instead', 'Tôi muốn {what}'],
  offline_clock_repeated: [
    'You did this before, but there was no answer. Do it again here: it counts only once.',
    'Bạn đã chấm lần này nhưng chưa có phản hồi. Hãy chấm lại tại đây: chỉ tính một lần.',
  ],
  offline_data: ['Offline Timesheet data', 'Dữ liệu chấm công ngoại tuyến'],
  still_waiting: [
    'Not sent yet. It stays on this device and will be sent later.',
    'Chưa gửi được. Dữ liệu vẫn được lưu trên thiết bị và sẽ được gửi sau.',
  ],
  sync: ['Sync', 'Đồng bộ'],
  sync_all: ['Sync All', 'Đồng bộ tất cả'],
  sync_offline_dialog_description: [
    'You have unsynchronized offline timesheet data',
    'Bạn có dữ liệu chấm công ngoại tuyến chưa được đồng bộ',
  ],
  sync_offline_dialog_title: ['Sync Data', 'Đồng bộ dữ liệu'],
});
