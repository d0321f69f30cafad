/*
 * Draws the input for one field whose type is known only at run time, with the field's description
 * below it. The field's type picks the control, and each control reports through the same
 * onChange, as text or as a chosen object. The component holds no state: the answer comes in as
 * value, and the parent has to keep what onChange delivers.
 */
import type { Employee, Id } from '@/state';
import { isSet } from '@/state/rows';
import { FormEmployee } from '@/subjects/employees/FormEmployee';
import type { RequestFormField } from '@/subjects/endpoints';
import { FormAmount } from '@/ui/form/FormAmount';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { Text } from '@/ui/Text';

/** Somebody, or one of the options. */
interface Chosen {
  readonly id: Id;
  /**
   * Options are shown by their label, which is why a name and a label are both optional here.
   */
  readonly name?: string;
  readonly label?: string;
}

/** Texts, numbers, days and times are held as text. */
export type Answer = string | Chosen;

interface Props {
  readonly field: RequestFormField;
  readonly value?: Answer;
  readonly error?: string;
  readonly onChange: (value: Answer) => void;
}

/**
 * These formats settle how a picked day or time is held as text, such as 2024-03-05 or 08:30.
 */
const DAY = { format: 'YYYY-MM-DD' } as const;
const TIME = { mode: 'time', format: 'HH:mm' } as const;

function Input({ field, value, error, onChange }: Props) {
  const { type, field_name: label, is_required, is_format_number, options = [] } = field;
  // An answer is either text or an object, so one of these two is empty. A value of the wrong kind
  // for the field's type shows as unanswered instead of breaking the control.
  const text = typeof value === 'string' ? value : '';
  const chosen = typeof value === 'object' ? value : undefined;
  const row = { label, required: isSet(is_required), error };
  switch (type) {
    case 'textarea':
      return <FormTextArea {...row} value={text} onChangeText={onChange} />;
    case 'date':
    // Days and times share a picker and differ in mode and format. It gets undefined, not an empty
    // text, while nothing is picked.
    case 'time':
      return (
        <FormDatePicker
          {...row}
          {...(type === 'date' ? DAY : TIME)}
          date={text || undefined}
          onDateChange={onChange}
        />
      );
    case 'employee':
      // The cast rests on onSelect having stored the employee picked here; Chosen itself promises
      // no more than an id and names.
      return <FormEmployee {...row} selected={chosen as Employee | undefined} onSelect={onChange} />;
    case 'select':
      return (
        <FormChoice<Chosen>
          {...row}
          list={{ data: options, optionIndexName: 'label' }}
          selected={chosen}
          onSelect={onChange}
        />
      );
    case 'number':
      // Both variants keep the number as text, so what was typed is not rounded or reparsed here.
      return isSet(is_format_number) ? (
        <FormAmount {...row} value={text} onChangeText={onChange} />
      ) : (
        <FormInput {...row} keyboardType="numeric" value={text} onChangeText={onChange} />
      );
    // A type without a case of its own still gets a plain text input and can be answered.
    default:
      return <FormInput {...row} value={text} onChangeText={onChange} />;
  }
}

/** A field of a type of request that the company has added. */
export const CustomField = (props: Props) => (
  <>
    <Input {...props} />
    {props.field.description ? <Text look="note">{props.field.description}</Text> : null}
  </>
);
