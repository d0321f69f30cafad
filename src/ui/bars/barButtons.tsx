/*
 * Builds ready-made top bar buttons around a press handler. The labels come from `getIntl()` at
 * the moment of the call, not from a hook, so these functions also work outside components, and a
 * button built earlier keeps the label it got then.
 */
import { IconMoreDots } from '@/icons/records';
import { IconPlus } from '@/icons/signs';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import type { TopBarButton } from '@/platform/navigation';
import { theme } from '@/theme';
import { FilterIcon } from '../lists/FilterIcon';

/** The buttons that many top bars have. */

type OnPress = TopBarButton['onPress'];

/**
 * Each call returns a new object. `useTopBar` merges again whenever its `topBar` object changes,
 * so keep that object stable between renders.
 */
export const addButton = (onPress: OnPress): TopBarButton => ({
  label: getIntl().formatMessage(Messages.add),
  icon: <IconPlus color={theme.colorPrimary} />,
  onPress,
});

export const moreButton = (onPress: OnPress): TopBarButton => ({
  label: getIntl().formatMessage(Messages.more),
  icon: <IconMoreDots color={theme.colorSecondary} />,
  onPress,
});

/** `chosen` says what the list below is filtered by. */
export const filterButton = (onPress: OnPress, chosen: string): TopBarButton => ({
  label: [getIntl().formatMessage(Lists.filter), chosen].filter(Boolean).join(': '),
  icon: <FilterIcon isOn={chosen !== ''} />,
  onPress,
});
