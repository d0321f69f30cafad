import {
  forLeaders,
  type OverlayTable,
  type ScreenTable,
  withProps,
} from '@/services/navigation/screenTable';
import type { PlaceKind } from './places/kinds';

/** Notifications may open the lists for those who keep them. */
const places = (kind: PlaceKind) => ({
  ...withProps(() => import('./places/PlaceList'), { kind }),
  read: forLeaders,
});

export const screens = {
  // The tab asks for the clock status at once, so its workflows are loaded along with it.
  TAB_INOUT_SHIFT: async () => {
    const [screen] = await Promise.all([import('./home/HomeTab'), import('@/effects/clock')]);
    return screen;
  },
  SHIFT_SELECT_MODAL: () => import('./chooser/ShiftChooser'),
  PIN_CLOCK_MODAL: () => import('./pins/PinForm'),
  MY_QRCODE: () => import('./myqr/MyQrCode'),
  LOCATION_LIST_SCREEN: places('location'),
  ADD_LOCATION_SCREEN: () => import('./places/LocationForm'),
  WIFI_LIST_SCREEN: places('wifi'),
  WIFI_FORM_SCREEN: () => import('./places/WifiForm'),
  QR_LIST_SCREEN: places('qrcode'),
  QR_FORM_SCREEN: () => import('./places/QrForm'),
  WAN_IP_LIST_SCREEN: places('wan-ip'),
  WAN_IP_FORM_SCREEN: () => import('./places/WanIpForm'),
  OFFLINE_TIMESHEET_LIST: () => import('./offline/OfflineTimeSheetList'),
} satisfies ScreenTable;

export const overlays: OverlayTable = {
  OFFLINE_CLOCK: () => import('./OfflineClock'),
  OFFLINE_SYNCING_DIALOG: () => import('./offline/OfflineSyncingDialog'),
  PHOTO_OR_CODE: () => import('./PhotoOrCode'),
  GPS_FAILURE: () => import('./GpsFailure'),
  FACE_NOT_RECOGNISED: () => import('./FaceNotRecognised'),
  POSITION_DISCLOSURE: () => import('./PositionDisclosure'),
  BATTERY_GUIDE: () => import('./battery/BatteryGuide'),
};
