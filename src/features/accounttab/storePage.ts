import { Platform } from 'react-native';
import { config } from '@/platform/config';

const appStore = config.STORE_ID && `itms-apps://apps.apple.com/app/id${config.STORE_ID}`;

/** The app's page in the phone's store; empty where there is none. */
export const storePage =
  Platform.select({ android: `market://details?id=${config.APP_ID}`, ios: appStore }) ?? '';
