import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/salaryAdvance';
import { gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { askOnScreen } from '@/services/notices/ask';
import { theme } from '@/theme';
import { CheckBox } from '@/ui/fields/CheckBox';
import { Text } from '@/ui/Text';

interface BoxProps {
  readonly content?: string;
  readonly confirmText: string;
  readonly callbackCheck: (isOn: boolean) => void;
}

/** Terms, and the box that says they are accepted. It is ticked at first. */
function TermsAgreementBox({ content, confirmText, callbackCheck }: BoxProps) {
  const { height } = useWindowDimensions();
  const [checked, setChecked] = useState(true);
  function toggle(isOn: boolean) {
    setChecked(isOn);
    callbackCheck(isOn);
  }
  return (
    <View style={styles.box}>
      <ScrollView style={{ maxHeight: height / 3 }}>
        <Text look="note">{content}</Text>
      </ScrollView>
      <CheckBox size="large" labelLines={10} label={confirmText} checked={checked} onToggle={toggle} />
    </View>
  );
}

interface Terms {
  readonly title: string;
  readonly content?: string;
  readonly confirmText: string;
}

/** Resolves to true once the user has accepted the terms. The dialog stays until then, or until it is closed. */
export function askForTerms({ title, ...terms }: Terms) {
  const { formatMessage } = getIntl();
  let isAccepted = true;
  return askOnScreen<true>(onAnswer =>
    gotoRoute('CUSTOM_CONFIRM_MODAL', {
      title,
      content: (
        <TermsAgreementBox
          {...terms}
          callbackCheck={isOn => {
            isAccepted = isOn;
          }}
        />
      ),
      leftButtonText: formatMessage(Common.next),
      onPressLeftButton: () =>
        isAccepted ? onAnswer(true) : showBriefMessage(formatMessage(Messages.please_agree_terms)),
      rightButtonText: formatMessage(Common.close),
    }),
  );
}

const styles = StyleSheet.create({ box: { gap: theme.space.card } });
