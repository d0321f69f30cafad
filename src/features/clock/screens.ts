import type { OverlayTable, ScreenTable } from '@/services/navigation/screenTable';

export const screens: ScreenTable = {
  // The tab asks for the clock status at once, so its workflows are loaded along with it.
  TAB_INOUT_SHIFT: async () => {
    const [screen] = await Promise.all([import('./home/HomeTab'), import('@/effects/clock')]);
    return screen;
  },
  SHIFT_SELECT_MODAL: () => import('./chooser/ShiftChooser'),
  OFFLINE_TIMESHEET_LIST: () => import('./offline/OfflineTimeSheetList'),
};

export const overlays: OverlayTable = {
  OFFLINE_CLOCK: () => import('./OfflineClock'),
  OFFLINE_SYNCING_DIALOG: () => import('./offline/OfflineSyncingDialog'),
  PHOTO_OR_CODE: () => import('./PhotoOrCode'),
  GPS_FAILURE: () => import('./GpsFailure'),
  FACE_NOT_RECOGNISED: () => import('./FaceNotRecognised'),
  BATTERY_GUIDE: () => import('./battery/BatteryGuide'),
};
