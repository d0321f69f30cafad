import { FormInput } from '@/ui/form/FormInput';
import { LineBlock } from '@/ui/form/LineBlock';
import type { FieldProps } from './AnswerField';
import type { Line } from './answers';

const empty: readonly Line[] = [{ key: 0, cells: {} }];

/** A table is filled in line by line: its columns wouldn't fit beside each other. */
export function TableField({ field, answer: { lines = empty } = {}, onAnswer, ...row }: FieldProps) {
  const put = (next: readonly Line[]) => onAnswer({ lines: next });
  const add = () => put([...lines, { key: 1 + Math.max(...lines.map(({ key }) => key)), cells: {} }]);
  const type = (changed: Line, id: string, text: string) =>
    put(lines.map(line => (line === changed ? { ...line, cells: { ...line.cells, [id]: text } } : line)));
  return (
    <LineBlock
      {...row}
      label={field.name}
      lines={{ lines, add, remove: key => put(lines.filter(line => line.key !== key)) }}
      renderLine={(line, isAdded) =>
        field.options?.map(({ id = '', title, isNum }, at) => (
          <FormInput
            key={id}
            autoFocus={isAdded && at === 0}
            label={title}
            keyboardType={isNum ? 'numeric' : 'default'}
            value={line.cells[id] ?? ''}
            onChangeText={text => type(line, `${id}`, text)}
          />
        ))
      }
    />
  );
}
