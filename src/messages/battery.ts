import { texts } from './catalogue';

/** The wording of the system's own settings in each language. */
export const Messages = texts({
  all_apps: ['All apps', 'Tất cả ứng dụng'],
  apps_not_optimised: ['Apps not optimized', 'Ứng dụng không được tối ưu hóa'],
  battery_find_app: ['Find {app} in the list', 'Tìm {app} trong danh sách'],
  battery_next_step: ['Next step', 'Bước tiếp theo'],
  battery_press: ['Tap “{label}”', 'Nhấn vào “{label}”'],
  battery_previous_step: ['Previous step', 'Bước trước'],
  battery_switch_off: ['Turn {app} off', 'Tắt công tắc của {app}'],
  dont_optimise: ['Don’t optimize', 'Không tối ưu hóa'],
  ignore_battery_warn_modal: [
    'Your location may not be stable due to "Optimize battery usage" when using Hoxly. Please disable this setting for {app} as instructed below:',
    'Vị trí của bạn có thể không ổn định do tính năng "Tối ưu hóa sử dụng pin" khi dùng Hoxly. Vui lòng tắt tính năng này theo hướng dẫn bên dưới:',
  ],
  not_optimised: ['Not optimized', 'Không được tối ưu hóa'],
  optimise: ['Optimize', 'Tối ưu hóa'],
});
