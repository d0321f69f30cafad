import { shareAsync } from 'expo-sharing';
import { Platform, Share as ShareSheet } from 'react-native';
import type { Share } from './share.types';

export const share: Share = async (content, title) => {
  if (content.startsWith('file:')) await shareAsync(content);
  // Only iOS tells a link from a text, and shows what it leads to.
  else if (Platform.OS === 'ios' && /^https?:/.test(content))
    await ShareSheet.share({ url: content, message: title });
  else await ShareSheet.share({ message: title ? `${title}\n${content}` : content });
  return 'shared';
};
