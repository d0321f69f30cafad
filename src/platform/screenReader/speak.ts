import { AccessibilityInfo } from 'react-native';
import type { Speak } from './speak.types';

export const speak: Speak = text => AccessibilityInfo.announceForAccessibility(text);
