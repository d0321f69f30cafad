import { IconDeviceWeb } from '@/icons/security';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/help';
import { addresses } from '@/platform/config';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { openSite } from '@/services/navigation/openSite';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { PageState } from '@/ui/states/PageState';

/** The user guide, which opens above the app with a way back of its own, and help if it is not enough. */
export default function HelpCenter({ componentId }: PropsOf<'HELP_CENTER'>) {
  const { formatMessage } = useIntl();
  const url = `${addresses.guide}?lang=${formatMessage(Common.locale)}&is_frame=1`;
  return (
    <CardPage
      componentId={componentId}
      title={formatMessage(Messages.help_center)}
      foot={
        <AppButton
          label={formatMessage(Messages.i_need_more_support)}
          onPress={() => gotoRoute('HELP_AND_SUPPORT')}
          style={{ flex: 1 }}
        />
      }
    >
      <PageState
        drawing={<IconDeviceWeb width={64} height={64} color={theme.colorPrimary} />}
        title={formatMessage(Messages.user_guide)}
        button={{ label: formatMessage(Messages.open_page), onPress: () => void openSite(url) }}
      />
    </CardPage>
  );
}
