import { formatWithShopFormats } from '@/services/dates';
import { Text } from '@/ui/Text';
import type { TextColor } from '@/ui/theme';
import { useTicking } from '../useTicking';

/** The current time, in the workplace's format. */
export const LiveTimeLabel = ({ color }: { readonly color: TextColor }) => (
  <Text size={14} weight="medium" color={color}>
    {useTicking(() => formatWithShopFormats().format('HH:mm'))}
  </Text>
);
