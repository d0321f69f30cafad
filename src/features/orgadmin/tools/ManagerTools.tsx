import { Platform } from 'react-native';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/common';
import { selectors } from '@/state';
import { ButtonShape } from '@/ui/buttons/ButtonShape';
import { useIntl } from '@/ui/intl';
import ListMenu from './ListMenu';
import { toOptions } from './toOptions';
import { tools } from './tools';
import { useAccountDeletion } from './useAccountDeletion';

declare module '@/services/navigation' {
  interface ScreenProps {
    TAB_ACCOUNT_MANAGE_TOOL: object;
  }
}

export default function ManagerTools({ componentId }: { readonly componentId: string }) {
  const intl = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const deletion = useAccountDeletion();
  return (
    <ListMenu
      componentId={componentId}
      title={intl.formatMessage(Messages.manage_tool)}
      option={toOptions(tools, intl)}
      isPrivilegeList
    >
      {organization?.is_root && Platform.OS === 'ios' ? (
        <ButtonShape {...deletion} look="plain" color="error" />
      ) : null}
    </ListMenu>
  );
}
