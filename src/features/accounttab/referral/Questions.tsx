import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconArrowDown } from '@/icons/signs';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import { useRecord } from '@/ui/useRecord';

interface Question {
  readonly title: string;
  /** The answer. */
  readonly seo_description?: string;
}

function QuestionRow({ title, seo_description }: Question) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <Pressable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.question}>
        <Text bold color="secondary" style={styles.title}>
          {title}
        </Text>
        <View style={isOpen && styles.upwards}>
          <IconArrowDown width={15} height={8} color={theme.colorNeutral40} />
        </View>
      </Pressable>
      {isOpen && <Text look="note">{seo_description}</Text>}
    </View>
  );
}

/** What others have asked; a press shows the answer. */
export function Questions() {
  const questions = useRecord<readonly Question[]>('hoxly-app-introduction/qna-list');
  return (
    <Loaded load={questions}>
      {rows => rows.map(question => <QuestionRow key={question.title} {...question} />)}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  question: {
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
  },
  title: { flex: 1 },
  upwards: { transform: [{ rotate: '180deg' }] },
});
