import { texts } from './catalogue';

export const Messages = texts({
  account_account_tel: ['Phone', 'Điện thoại'],
  choose_image_in_library: ['Select Profile Picture', 'Chọn ảnh đại diện'],
  edit_info: ['Edit', 'Chỉnh sửa thông tin'],
  female: ['Female', 'Nữ'],
  identification: ['Employee ID', 'Mã nhân viên'],
  male: ['Male', 'Nam'],
  other_sex: ['Not specified', 'Không xác định'],
  profile_picture: ['Profile picture', 'Ảnh đại diện'],
  salary: ['Salary', 'Lương'],
  take_new_picture: ['Take New Profile Picture', 'Chụp ảnh đại diện mới'],
});
