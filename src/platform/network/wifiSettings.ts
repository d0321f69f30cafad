import { Linking, Platform } from 'react-native';

/** Apple refuses apps that open other pages of the settings than their own. */
export const openWifiSettings: (() => void) | undefined = () =>
  void (Platform.OS === 'android'
    ? Linking.sendIntent('android.settings.WIFI_SETTINGS')
    : Linking.openSettings());
