import type { ReactNode } from 'react';
import { Messages } from '@/messages/common';
import { PrivilegeGate } from '@/subjects/privileges/PrivilegeGate';
import { MenuCard } from '@/ui/cards/MenuCard';
import { MenuItem } from '@/ui/cards/MenuItem';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';

export interface MenuOption {
  /** Has to be unique within the menu. */
  readonly title: string;
  readonly icon: ReactNode;
  readonly function: () => unknown;
  /** Shown instead of the chevron. */
  readonly rightComponent?: ReactNode;
  readonly privilegeKey?: string;
}

interface Props {
  readonly title?: string;
  readonly option?: readonly MenuOption[];
  /** Each row only shows to users with its privilege. */
  readonly isPrivilegeList?: boolean | number;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    LIST_MENU: Props;
  }
}

interface ScreenProps extends Props {
  readonly componentId: string;
  /** Shown below the rows. */
  readonly children?: ReactNode;
}

export default function ListMenu({
  componentId,
  title,
  option = [],
  isPrivilegeList,
  children,
}: ScreenProps) {
  const { formatMessage } = useIntl();
  const draw = (row: MenuOption) => (
    <MenuItem
      key={row.title}
      icon={row.icon}
      title={row.title}
      right={row.rightComponent}
      onPress={row.function}
    />
  );
  return (
    <CardPage componentId={componentId} title={title ?? formatMessage(Messages.select)}>
      <MenuCard>
        {option.map(row =>
          isPrivilegeList ? (
            <PrivilegeGate key={row.title} privilegeKey={row.privilegeKey ?? ''}>
              {draw(row)}
            </PrivilegeGate>
          ) : (
            draw(row)
          ),
        )}
      </MenuCard>
      {children}
    </CardPage>
  );
}
