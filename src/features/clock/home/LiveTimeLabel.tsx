import { formatWithShopFormats } from '@/services/dates';
import type { TextColor } from '@/theme';
import { Text } from '@/ui/Text';
import { useTicking } from '@/ui/useTicking';

/** The current time, in the workplace's format. */
export const LiveTimeLabel = ({ color }: { readonly color: TextColor }) => (
  <Text look="note" color={color}>
    {useTicking(() => formatWithShopFormats().format('HH:mm'))}
  </Text>
);
