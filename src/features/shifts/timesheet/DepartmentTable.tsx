import { useRef, useState } from 'react';
import { useStored } from '@/records/stored';
import { gotoRoute } from '@/services/navigation';
import type { Id } from '@/state';
import type { Day } from '@/ui/calendar/period';
import type { BottomModalHandle } from '@/ui/dialogs/BottomModal';
import { useReappearance } from '@/ui/useReappearance';
import type { OpenShift } from '../records';
import { FreeCell } from './FreeCell';
import { OpenShiftLine } from './OpenShiftLine';
import { OpenShiftListModal } from './OpenShiftListModal';
import { openWorkDay } from './openWorkDay';
import type { Cell } from './rows';
import { SheetLine } from './SheetLine';
import { ShiftCell } from './ShiftCell';
import { Table, type TableProps } from './Table';
import { useDepartments } from './useDepartments';
import type { DraftNotes } from './useDrafts';
import { useOpenShifts } from './useOpenShifts';

/** Of a long name the last words, which include the given name. */
const shorten = (name = '', words = 2) => name.split(' ').slice(-words).join(' ');

interface Props extends TableProps {
  readonly drafts: DraftNotes;
}

interface OpenDay {
  readonly department_id: Id;
  readonly day: Day;
  readonly shifts: readonly OpenShift[];
}

/** The shifts of each department's employees and, below them, its open shifts. */
export function DepartmentTable({ drafts, ...props }: Props) {
  const { componentId, week, branch, canEdit } = props;
  const { pages, departments, renew } = useDepartments(props);
  const openShifts = useOpenShifts(week, drafts);
  const [shown, setShown] = useState<OpenDay>();
  const modal = useRef<BottomModalHandle>(null);
  const isDraft = ({ id }: OpenShift) => id in drafts.drafts;

  /** The only department that the screen above can change. Most screens can change them all. */
  const opened = useRef<Id>(undefined);
  useReappearance(componentId, () => {
    opened.current = undefined;
  });
  function refresh() {
    openShifts.reload();
    if (opened.current) void renew(opened.current);
    else pages.renew();
  }
  useStored('openShift', openShifts.reload);
  useStored('employeeShift', refresh);

  function openCell(department_id: Id, cell: Cell) {
    opened.current = department_id;
    openWorkDay(cell, cell.name, canEdit);
  }
  function create(department_id: Id, working_day: Day, cell?: Cell) {
    // Otherwise people choose for whom, from any department.
    if (cell?.user_id) opened.current = department_id;
    modal.current?.closeModal();
    gotoRoute('CREATE_EMPLOYEE_SHIFT', {
      selectedBranch: branch,
      department_id,
      data: { ...cell, working_day },
    });
  }
  function openDay(day: OpenDay) {
    setShown(day);
    modal.current?.showModal();
  }

  return (
    <>
      <Table
        week={week}
        pages={pages}
        sections={departments}
        renderLine={({ owner, cells }) =>
          cells ? (
            <SheetLine
              days={week.days}
              renderDay={(day, at) => {
                const cell = cells[at];
                if (cell && !cell.empty_shift)
                  return (
                    <ShiftCell
                      day={day}
                      cell={cell}
                      caption={cell.name}
                      shown={shorten(cell.name, cell.is_open_shift ? 1 : 2)}
                      onPress={() => openCell(owner, cell)}
                    />
                  );
                return (
                  <FreeCell
                    day={day}
                    name={cell?.name}
                    shown={cells.every(one => !one || one.empty_shift) ? shorten(cell?.name) : undefined}
                    onPress={canEdit ? () => create(owner, day, cell) : undefined}
                  />
                );
              }}
            />
          ) : (
            <OpenShiftLine
              department_id={owner}
              days={week.days}
              openShifts={openShifts}
              isDraft={isDraft}
              onCreate={canEdit ? day => create(owner, day) : undefined}
              onOpen={(shifts, day) => openDay({ department_id: owner, day, shifts })}
            />
          )
        }
      />
      <OpenShiftListModal
        ref={modal}
        shifts={shown?.shifts ?? []}
        isDraft={isDraft}
        onOpen={shift => {
          modal.current?.closeModal();
          gotoRoute('DETAIL_OPEN_SHIFT', { data: shift });
        }}
        onCreate={canEdit && shown ? () => create(shown.department_id, shown.day) : undefined}
      />
    </>
  );
}
