import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/common';
import { theme } from '@/theme';
import { TextInput } from '@/ui/fields/TextInput';
import { useIntl } from '@/ui/intl';
import { GreyLines } from '@/ui/states/GreyLines';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { Tabs } from '@/ui/tabs/Tabs';
import { Section, Specimen } from './Section';

const names = ['pending', 'approved', 'denied', 'onleave', 'overtime', 'other'] as const;

export function TabSets() {
  const { formatMessage } = useIntl();
  const [one, setOne] = useState('all');
  const [many, setMany] = useState<string>('onleave');
  return (
    <Section title="Tabs">
      <Specimen title="Many, with counts">
        <TabStrip
          tabs={names.map((id, at) => ({ id, label: formatMessage(Messages[id]), count: at * at * 7 }))}
          current={many}
          onChoose={setMany}
        />
      </Specimen>
      <Specimen title="A tab keeps what was typed">
        <View style={styles.frame}>
          <Tabs
            current={one}
            onChoose={setOne}
            tabs={[
              { id: 'all', label: formatMessage(Messages.all), content: <GreyLines /> },
              { id: 'note', label: formatMessage(Messages.content), count: 3, content: <TextInput /> },
            ]}
          />
        </View>
      </Specimen>
    </Section>
  );
}

const styles = StyleSheet.create({
  frame: { height: 280, borderWidth: 1, borderColor: theme.colorNeutral10 },
});
