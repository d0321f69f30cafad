import type { ViewStyle } from 'react-native';

/** The style of a view on which two fingers enlarge what it shows. */
export type OwnPinch = ViewStyle;
