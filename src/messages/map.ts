import { texts } from './catalogue';

export const Messages = texts({
  cant_get_location: ['Your location can’t be found', 'Không lấy được vị trí của bạn'],
  directions: ['Directions', 'Chỉ đường'],
  instructions: ['Instructions', 'Hướng dẫn'],
  location_guide: [
    '1. Check your location service.\n\n2. On your phone, open the Map app (Google Maps);\nYou’ll see a blue dot, which shows where you are. If you don’t see a blue dot, go to the bottom right and tap the Your location button.\n\n3. If the app still fails to get your current location, the GPS service on your phone may have a problem. Restart your phone and try again.',
    '1. Kiểm tra lại quyền chia sẻ vị trí trên thiết bị của bạn.\n\n2. Mở ứng dụng Bản đồ trên thiết bị (Google Maps).\nBạn sẽ thấy chấm màu xanh dương cho biết vị trí hiện tại của bạn. Nếu bạn không thấy chấm màu xanh dương, hãy chuyển tới phía dưới cùng và nhấn vào biểu tượng Vị trí của bạn.\n\n3. Sau khi thử các cách trên, nếu ứng dụng vẫn chưa lấy được vị trí hiện tại của bạn, có thể dịch vụ GPS trên thiết bị đang hoạt động không đúng. Vui lòng khởi động lại rồi thử lại.',
  ],
  map: ['Map', 'Bản đồ'],
  move_the_pin_to_choose_a_location: ['Move the pin to select a location', 'Di chuyển ghim để chọn vị trí'],
  my_location: ['My location', 'Vị trí của tôi'],
  share_location_on_hoxly: ['Share location with the app', 'Chia sẻ vị trí với ứng dụng'],
  speed: ['Speed', 'Tốc độ'],
});
