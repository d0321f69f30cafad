import type { ReactNode } from 'react';
import { Messages } from '@/messages/survey';
import { Card } from '@/ui/cards/Card';
import { CheckBox } from '@/ui/fields/CheckBox';
import { RadioButton } from '@/ui/fields/RadioButton';
import { FormInput } from '@/ui/form/FormInput';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { type Answers, chooseOne, chosenIn, comment, type Question, toggle, write } from './answers';

interface Props {
  readonly number: number;
  readonly question: Question;
  readonly answers: Answers;
  readonly onChange: (answers: Answers) => void;
}

const LINES = 3;

function Reply({ question, answers, onChange }: Props): ReactNode {
  const { formatMessage } = useIntl();
  const { id, type, answers: choices = [] } = question;
  const given = answers[id];
  if (type === 'radio')
    return choices.map(choice => (
      <RadioButton
        key={choice.id}
        label={choice.name}
        labelLines={LINES}
        selected={given?.answer === choice.id}
        onPress={() => onChange(chooseOne(answers, question, choice))}
      />
    ));
  if (type === 'checkbox')
    return choices.map(choice => (
      <CheckBox
        key={choice.id}
        label={choice.name}
        labelLines={LINES}
        checked={chosenIn(given).includes(choice.id)}
        onToggle={() => onChange(toggle(answers, question, choice))}
      />
    ));
  const Field = type === 'text_area' ? FormTextArea : FormInput;
  return (
    <Field
      placeholder={formatMessage(Messages.your_reply)}
      inputMode={type === 'number_input' ? 'numeric' : 'text'}
      value={given ? String(given.answer) : ''}
      onChangeText={text => onChange(write(answers, question, text))}
    />
  );
}

export function QuestionCard(props: Props) {
  const { number, question, answers, onChange } = props;
  const { formatMessage } = useIntl();
  const given = answers[question.id];
  return (
    <Card>
      <Text role="heading" bold color="secondary">
        {`${number}. ${question.name}`}
        {question.is_required ? <Text color="error"> *</Text> : null}
      </Text>
      <Reply {...props} />
      {given?.show_suggest ? (
        <FormTextArea
          rowSpan={5}
          placeholder={formatMessage(Messages.pls_add_your_trouble)}
          value={given.suggest}
          onChangeText={text => onChange(comment(answers, question, text))}
        />
      ) : null}
    </Card>
  );
}
