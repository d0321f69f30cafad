import { useRef, useState } from 'react';
import { IconListSelected } from '@/icons/lists';
import { Messages } from '@/messages/common';
import { gotoRoute } from '@/services/navigation';
import { askIfSure, askReason } from '@/services/notices/ask';
import type { Employee, Unit } from '@/state';
import { chooseEmployee } from '@/subjects/employees/chooseEmployee';
import { FormEmployee, FormEmployees } from '@/subjects/employees/FormEmployee';
import { chooseUnit } from '@/subjects/units/chooseUnit';
import { FormUnit, FormUnits } from '@/subjects/units/FormUnit';
import { AppButton } from '@/ui/buttons/Button';
import { choosePeriod } from '@/ui/calendar/choosePeriod';
import { BottomModal, type BottomModalHandle } from '@/ui/dialogs/BottomModal';
import { FormChoice, FormChoices } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';
import { chooseRow, chooseRows } from '@/ui/lists/chooseRow';
import { ListRow } from '@/ui/lists/ListRow';
import { showAnswer } from './handlers';
import { people } from './people';
import { Section } from './Section';

const rows = people.slice(0, 30);

const questions = {
  chooseRow: () => chooseRow({ data: rows, search: true }, rows[2]),
  chooseRows: () => chooseRows({ data: rows }, rows.slice(0, 2)),
  chooseEmployee: () => chooseEmployee(),
  chooseUnit: () => chooseUnit('branch'),
  choosePeriod: () => choosePeriod({}),
  askReason: () => askReason({ title: Messages.reason, content: Messages.no_network_description }),
  askIfSure: () => askIfSure(people[0]?.name ?? ''),
};

function Rows() {
  const { formatMessage } = useIntl();
  const [person, setPerson] = useState<Employee>();
  const [team, setTeam] = useState<readonly Employee[]>(rows.slice(0, 12));
  const [region, setRegion] = useState<Unit>();
  const [branches, setBranches] = useState<readonly Unit[]>([]);
  const [positions, setPositions] = useState<readonly Unit[]>([]);
  return (
    <>
      <FormEmployee required selected={person} onSelect={setPerson} />
      <FormEmployees selected={team} onSelect={setTeam} />
      <FormEmployee disabled selected={people[1]} onSelect={setPerson} />
      <FormUnit kind="region" selected={region} onSelect={setRegion} />
      <FormUnits
        kind="branch"
        error={formatMessage(Messages.please_fill_in)}
        selected={branches}
        onSelect={setBranches}
      />
      <FormChoice
        label={formatMessage(Messages.staff)}
        list={{ data: rows, search: true }}
        selected={person}
        onSelect={setPerson}
      />
      <FormChoices
        label={formatMessage(Messages.type)}
        list={{ api: 'position/list' }}
        selected={positions}
        onSelect={setPositions}
      />
    </>
  );
}

function Sheet() {
  const sheet = useRef<BottomModalHandle>(null);
  const [chosen, setChosen] = useState(0);
  return (
    <>
      <AppButton bordered label="BottomModal" onPress={() => sheet.current?.showModal()} />
      <BottomModal
        ref={sheet}
        title="BottomModal"
        contentModal={() =>
          rows
            .slice(0, 4)
            .map(({ name }, index) => (
              <ListRow
                key={name}
                label={name}
                choice="radio"
                isChosen={index === chosen}
                right={index === chosen && <IconListSelected />}
                onPress={() => setChosen(index)}
              />
            ))
        }
      />
    </>
  );
}

/** What fills a form from a list, and the questions behind it. */
export const Choosers = () => (
  <>
    <Section title="Form choosers">
      <Rows />
    </Section>
    <Section title="Questions">
      {Object.entries(questions).map(([name, ask]) => (
        <AppButton key={name} bordered label={name} onPress={async () => showAnswer(await ask())} />
      ))}
      <Sheet />
      <AppButton bordered label="A form to send" onPress={() => gotoRoute('ADD_RULE')} />
    </Section>
  </>
);
