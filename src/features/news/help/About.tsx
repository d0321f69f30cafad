import { Platform } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/news';
import { updates } from '@/platform/app/updates';
import { device } from '@/platform/device';
import type { PropsOf } from '@/services/navigation';
import { openLink } from '@/services/navigation/openLink';
import { EnvironmentConfig } from '@/services/rest/environment';
import { AppButton } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';

const getDownloadPage = () =>
  `${EnvironmentConfig.DOWNLOAD_URL}download?package_name=${device.getBundleId()}&platform=${Platform.OS}`;

/** Which version of the app this is. */
export default function About({ componentId }: PropsOf<'ABOUT_HOXLY_SCREEN'>) {
  const { formatMessage } = useIntl();
  const version = device.getAppVersion() + updates.getLabel();
  return (
    <CardPage componentId={componentId} title={formatMessage(Messages.about)}>
      <Card>
        <Fact label={formatMessage(Messages.version)} value={version} />
        <AppButton
          bordered
          label={formatMessage(Common.account_app_rate)}
          onPress={() => void openLink(getDownloadPage())}
        />
      </Card>
    </CardPage>
  );
}
