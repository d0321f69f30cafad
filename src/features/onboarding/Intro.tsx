import { ScrollView, StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/onboarding';
import { gotoPhoneInput, gotoRoute } from '@/services/navigation';
import { eventTrack } from '@/services/reporting/analytics';
import { LanguageSwitch } from '@/subjects/language/LanguageSwitch';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { useSafeArea } from '@/ui/safeArea';
import { Text } from '@/ui/Text';
import { LogInLink } from './LogInLink';
import { Slides } from './Slides';

function gotoJoinTeamPage() {
  eventTrack('Press Join team');
  gotoRoute('JOIN_YOUR_TEAM');
}

/** In Vietnamese, new workplaces are created on the sign-in page. */
function useRegisterPage() {
  const isVietnamese = useIntl().formatMessage(Common.locale) === 'vi';
  return () => {
    eventTrack('Press Create business');
    if (isVietnamese) gotoPhoneInput({ mode: 'signup', defautl_sign_type: 'email' });
    else gotoRoute('SIGNUP_WITH_OPTIONS');
  };
}

function EntryButtons() {
  const { formatMessage } = useIntl();
  const gotoRegisterPage = useRegisterPage();
  return (
    <View style={styles.entry}>
      <Text look="note" align="center" style={styles.offer}>
        {formatMessage(Messages.try_hoxly_for_free)}
      </Text>
      <AppButton label={formatMessage(Messages.create_business_on_hoxly)} onPress={gotoRegisterPage} />
      <AppButton label={formatMessage(Messages.join_team_on_hoxly)} onPress={gotoJoinTeamPage} transparent />
      <LogInLink onPress={() => eventTrack('Press Login')} />
    </View>
  );
}

export default function Intro() {
  const { top } = useSafeArea();
  return (
    <ScrollView
      bounces={false}
      // Extends the sky of the slides behind the status bar.
      style={{ marginTop: -top }}
      contentContainerStyle={styles.screen}
    >
      <Slides />
      <EntryButtons />
      <LanguageSwitch style={[styles.language, { top: top + 8 }]} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1 },
  entry: {
    gap: theme.space.tight,
    paddingHorizontal: theme.space.section,
    paddingVertical: theme.space.page,
  },
  offer: { marginBottom: theme.space.label },
  language: { position: 'absolute', right: theme.space.page },
});
