import { Messages } from '@/messages/lists';
import { FormChoices } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';
import type { Scope } from '../records';

interface Props {
  readonly all: Scope;
  readonly chosen: Scope;
  readonly onChange: (part: Partial<Scope>) => void;
}

const places = { optionIndexName: 'label', optionIndexValue: 'value' };

/** The branches, departments and positions whose staff may register. */
export function ScopeFields({ all, chosen, onChange }: Props) {
  const { formatMessage } = useIntl();
  return (
    <>
      <FormChoices
        label={formatMessage(Messages.branch)}
        list={{ ...places, data: all.branches }}
        selected={chosen.branches}
        onSelect={branches => onChange({ branches })}
      />
      <FormChoices
        label={formatMessage(Messages.department)}
        list={{ data: all.departments }}
        selected={chosen.departments}
        onSelect={departments => onChange({ departments })}
      />
      <FormChoices
        label={formatMessage(Messages.position)}
        list={{ ...places, data: all.positions }}
        selected={chosen.positions}
        onSelect={positions => onChange({ positions })}
      />
    </>
  );
}
