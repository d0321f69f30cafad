/*
 * Shows the system's action sheet on iOS and turns its callback into a promise.
 */
import { ActionSheetIOS, Platform } from 'react-native';
import type { ShowActionSheet } from './actionSheet.types';

/**
 * Cancel is added after the options: with two options it has index 2, which resolves to undefined.
 */
const showOnIOS: ShowActionSheet = ({ title, options, destructiveIndex }, cancelLabel) =>
  new Promise(resolve =>
    ActionSheetIOS.showActionSheetWithOptions(
      {
        title,
        options: [...options, cancelLabel],
        cancelButtonIndex: options.length,
        destructiveButtonIndex: destructiveIndex,
      },
      index => resolve(index < options.length ? index : undefined),
    ),
  );

/** The system's own action sheet. Only iOS has one. */
export const systemActionSheet = Platform.OS === 'ios' ? showOnIOS : undefined;
