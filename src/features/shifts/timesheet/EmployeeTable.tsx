import { useStored } from '@/records/stored';
import { openWorkDay } from './openWorkDay';
import { toEmployees } from './rows';
import { SheetLine } from './SheetLine';
import { ShiftCell } from './ShiftCell';
import { Table, type TableProps } from './Table';
import { useSheetPages } from './useSheetPages';

/** The shifts of each employee whom the service lists here. */
export function EmployeeTable(props: TableProps) {
  const { week, canEdit } = props;
  const { pages } = useSheetPages('timesheet/overlap-by-employee', props, row => row.user_id);
  useStored('employeeShift', pages.renew);
  const employees = toEmployees(pages.rows);
  return (
    <Table
      week={week}
      pages={pages}
      sections={employees}
      renderLine={({ owner, cells }) => (
        <SheetLine
          days={week.days}
          renderDay={(day, at) => {
            const cell = cells?.[at];
            return (
              cell && (
                <ShiftCell
                  day={day}
                  cell={cell}
                  caption={cell.shift_name}
                  onPress={() => openWorkDay(cell, employees.find(({ id }) => id === owner)?.name, canEdit)}
                />
              )
            );
          }}
        />
      )}
    />
  );
}
