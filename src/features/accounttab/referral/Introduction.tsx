import { ScrollView, StyleSheet, View } from 'react-native';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Help } from '@/messages/help';
import { Messages } from '@/messages/referral';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Section } from '@/ui/Section';
import { Text } from '@/ui/Text';
import { Questions } from './Questions';
import { useInvitation } from './useInvitation';

const steps = [Messages.step_1, Messages.step_2, Messages.step_3, Messages.step_4, Messages.step_5];
const payment = [Messages.money_1, Messages.money_2];

const Steps = ({ texts }: { readonly texts: readonly MessageEntry[] }) => {
  const { formatMessage } = useIntl();
  return texts.map((text, at) => (
    <View key={text.id} style={styles.step}>
      <View style={styles.number}>
        <Text look="note" bold color="primary">
          {at + 1}
        </Text>
      </View>
      <Text look="note" style={styles.text}>
        {formatMessage(text)}
      </Text>
    </View>
  ));
};

/** How to recommend the app, and what one gets for it. */
export function Introduction() {
  const { formatMessage } = useIntl();
  const { busy, invite } = useInvitation();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text>{formatMessage(Messages.reward)}</Text>
      <AppButton busy={busy} label={formatMessage(Messages.share_invitation)} onPress={invite} />
      <Section title={formatMessage(Messages.how_to_introduce)}>
        <Card>
          <Steps texts={steps} />
        </Card>
      </Section>
      <Section title={formatMessage(Messages.how_to_receive_money)}>
        <Card>
          <Steps texts={payment} />
        </Card>
      </Section>
      <Section title={formatMessage(Help.support_faq_menu)}>
        <Card>
          <Questions />
        </Card>
      </Section>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.background },
  content: { gap: theme.space.section, padding: theme.space.page, paddingBottom: theme.space.end },
  step: { flexDirection: 'row', gap: theme.space.card },
  number: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: theme.colorPrimary20,
  },
  text: { flex: 1 },
});
