import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { JoinTeamIllustration } from '@/icons/JoinTeamIllustration';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/onboarding';
import { links } from '@/platform/links';
import { eventTrack } from '@/services/reporting/analytics';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Text } from '@/ui/Text';
import { LogInLink } from './LogInLink';

/** Tells employees that they need an invitation from their manager. */
export default function JoinYourTeam({ componentId }: { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { width } = useWindowDimensions();

  function openEmailApp() {
    eventTrack('Press Open Email App');
    links.openMailApp(formatMessage(Common.cancel)).catch(() => {});
  }

  return (
    <CardPage componentId={componentId} title={formatMessage(Messages.join_your_team)}>
      <View style={styles.picture}>
        <JoinTeamIllustration width={Math.min(400, width - 2 * theme.space.page)} />
      </View>
      <Text role="heading" look="title" align="center">
        {formatMessage(Messages.to_access_to_hoxly)}
      </Text>
      <Card>
        <Text bold color="secondary" align="center">
          {formatMessage(Messages.stay_turned_for_the_mail)}
        </Text>
        <Text look="note" align="center">
          {formatMessage(Messages.we_send_you_an_email)}
        </Text>
        <AppButton label={formatMessage(Messages.open_email_app)} onPress={openEmailApp} />
      </Card>
      <LogInLink />
    </CardPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
});
