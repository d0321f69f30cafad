import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/support';
import { config } from '@/platform/config';
import type { PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { AppMark } from '@/ui/AppMark';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { Text } from '@/ui/Text';
import { useTicket } from './useTicket';

const Guides = ({ texts }: { readonly texts: readonly string[] }) => (
  <View style={styles.guides}>
    <Text look="note" bold color="secondary">
      {useIntl().formatMessage(Messages.try_solve_problem)}
    </Text>
    {texts.map((text, at) => (
      <Text key={text} look="note">
        {`${at + 1}. ${text}`}
      </Text>
    ))}
  </View>
);

/** Asks the support team for help. */
export default function Ticket({ componentId }: PropsOf<'HELP_AND_SUPPORT'>) {
  const { formatMessage } = useIntl();
  const { problem, issue, guides, files, message, onChangeMessage, errors, busy, send } =
    useTicket(componentId);
  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Messages.help_and_support)}
      buttons={[{ label: formatMessage(Common.send), disabled: busy, onPress: send }]}
    >
      {!config.SHOP_USERNAME && <AppMark size={40} />}
      <Text look="note">
        {formatMessage(Messages.help_support_customer_care_description, { app_name: config.APP_NAME })}
      </Text>
      <FormChoice
        required
        label={formatMessage(Messages.pls_select_an_issue_below)}
        placeholder={formatMessage(Messages.primary_support_issue)}
        list={{ data: problem.rows }}
        selected={problem.chosen}
        onSelect={problem.choose}
        error={errors.problem}
      />
      {issue.rows.length > 0 && (
        <FormChoice
          required
          label={formatMessage(Messages.specific_support_issue)}
          list={{ data: issue.rows }}
          selected={issue.chosen}
          onSelect={issue.choose}
          error={errors.issue}
        />
      )}
      {guides.length > 0 && <Guides texts={guides.map(guide => formatMessage(guide))} />}
      <FormTextArea
        label={formatMessage(Common.content)}
        placeholder={formatMessage(Messages.pls_describe_your_issue_in_detail)}
        value={message}
        onChangeText={onChangeMessage}
      />
      <DocumentPicker label={formatMessage(Common.documents)} files={files} fileType="media" />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  guides: {
    gap: theme.space.label,
    padding: theme.space.page,
    borderRadius: theme.radius,
    backgroundColor: theme.background,
  },
});
