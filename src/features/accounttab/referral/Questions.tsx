import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRecord } from '@/records/useRecord';
import { FoldButton } from '@/ui/buttons/FoldButton';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import type { AskedQuestion } from '../endpoints';

function QuestionRow({ title, seo_description }: AskedQuestion) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <FoldButton isOpen={isOpen} onPress={() => setOpen(!isOpen)}>
        <Text bold color="secondary" style={styles.title}>
          {title}
        </Text>
      </FoldButton>
      {isOpen && <Text look="note">{seo_description}</Text>}
    </View>
  );
}

/** What others have asked; a press shows the answer. */
export function Questions() {
  const questions = useRecord('hoxly-app-introduction/qna-list');
  return (
    <Loaded load={questions}>
      {rows => rows.map(question => <QuestionRow key={question.title} {...question} />)}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  title: { flex: 1 },
});
