import { Linking, Platform } from 'react-native';

export const openWifiSettings: (() => void) | undefined = () =>
  void (Platform.OS === 'android'
    ? Linking.sendIntent('android.settings.WIFI_SETTINGS')
    : Linking.openURL('App-prefs:root=WIFI'));
