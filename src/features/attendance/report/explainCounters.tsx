import { StyleSheet, View } from 'react-native';
import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Explanations } from '@/messages/employeeReport';
import { showSystemAlert } from '@/services/notices/overlays';
import { theme } from '@/theme';
import { Text } from '@/ui/Text';

const terms: readonly (readonly [term: MessageEntry, meaning: MessageEntry])[] = [
  [Explanations.NGAYCONG_THUCTE, Explanations.content_employee_report_nctt],
  [Explanations.work_calendar, Explanations.content_employee_report_lc],
  [Explanations.CONG_CHUAN, Explanations.content_employee_report_cc],
  [Explanations.GIOCONG_THUCTE, Explanations.content_employee_report_gctt],
  [Explanations.GIOCONG_TIEUCHUAN, Explanations.content_employee_report_gctc],
];

export function explainCounters() {
  const { formatMessage } = getIntl();
  showSystemAlert({
    title: formatMessage(Common.notify_setting_title),
    okButtonText: formatMessage(Common.ok),
    content: (
      <View style={styles.texts}>
        <Text look="note">{formatMessage(Explanations.content_employee_report)}</Text>
        {terms.map(([term, meaning]) => (
          <Text key={term.id} look="note">
            <Text look="note" bold color="active">
              {formatMessage(term)}:
            </Text>{' '}
            {formatMessage(meaning)}
          </Text>
        ))}
      </View>
    ),
  });
}

const styles = StyleSheet.create({ texts: { gap: theme.space.card } });
