import { Messages } from '@/messages/common';
import type { FileStore } from '@/services/files/fileStore';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { FormChoice, FormChoices } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useIntl } from '@/ui/intl';
import type { TaskFormField } from '../props';
import type { Answer } from './answers';
import { TableField } from './TableField';

export interface FieldProps {
  readonly field: TaskFormField;
  readonly answer?: Answer;
  readonly required: boolean;
  readonly error?: string;
  readonly onAnswer: (answer: Answer) => void;
}

type Option = NonNullable<Answer['chosen']>[number];

/** A field of a form that a project has made. Nothing for those that are filled in later, such as signatures. */
export function AnswerField({ files, ...props }: FieldProps & { readonly files?: FileStore }) {
  const { formatMessage } = useIntl();
  const { field, answer, onAnswer, ...state } = props;
  const { content = '', chosen = [] } = answer ?? {};
  const row = { ...state, label: field.name };
  const input = { ...row, placeholder: field.name, value: content };
  const type = (text: string) => onAnswer({ content: text });
  // Options needn't have ids, and only their titles are stored.
  const list = { data: field.options, optionIndexValue: 'title' };
  const choose = (options: readonly Option[]) =>
    onAnswer({ chosen: options, content: options.map(({ title }) => title).join(', ') });

  switch (field.key) {
    case 'single_text':
      return <FormInput {...input} onChangeText={type} />;
    case 'mail':
      return <FormInput {...input} keyboardType="email-address" autoCapitalize="none" onChangeText={type} />;
    case 'number':
      return <FormInput {...input} keyboardType="numeric" onChangeText={type} />;
    case 'paragraph_text':
      return <FormTextArea {...input} onChangeText={type} />;
    case 'dropdown':
      return <FormChoice<Option> {...row} list={list} selected={chosen[0]} onSelect={one => choose([one])} />;
    case 'multi_select':
      return <FormChoices<Option> {...row} list={list} selected={chosen} onSelect={choose} />;
    case 'date':
      return <FormDatePicker {...row} date={content || undefined} onDateChange={type} />;
    case 'table':
      return <TableField {...props} />;
    case 'attachment':
      return (
        files && (
          <DocumentPicker
            label={field.name || formatMessage(Messages.documents)}
            files={files}
            required={state.required}
            error={state.error}
          />
        )
      );
    default:
      return null;
  }
}
