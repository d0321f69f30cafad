import { useState } from 'react';
import { Card } from '@/ui/cards/Card';
import { BarChart } from '@/ui/charts/BarChart';
import { generateColor } from '@/ui/charts/colors';
import { Figure } from '@/ui/charts/Figure';
import { LineChart } from '@/ui/charts/LineChart';
import { PieChart } from '@/ui/charts/PieChart';
import type { ChartSettings } from '@/ui/charts/settings';
import { DataTable } from '@/ui/lists/DataTable';
import { Section, Specimen } from './Section';

const names = ['Đi muộn', 'Về sớm', 'Không ra ca', 'Làm thêm ngoài giờ hành chính', 'Nghỉ phép'];
const branches = ['Quận 1', 'Thủ Đức', 'Đà Nẵng', 'Chi nhánh Phan Rang - Tháp Chàm'];

const settings = (labels: readonly string[], series: number): ChartSettings => ({
  title: names.slice(0, series).join(', '),
  labels,
  series: generateColor('#2f80ed', series).map((color, at) => ({
    name: names[at] ?? '',
    color,
    values: labels.map((_, label) => ((label * 7 + at * 5) % 11) * (at + 1)),
  })),
});
const days = (count: number) => Array.from({ length: count }, (_, at) => `${(at % 31) + 1}/${(at % 12) + 1}`);

function Pie() {
  const [chosen, setChosen] = useState<number | undefined>(1);
  const { title, labels, series } = settings(branches, 1);
  const slices = series.map(one => ({
    ...one,
    colors: generateColor('#F2994A', labels.length),
    values: [12, 30, 3, 0],
  }));
  return <PieChart settings={{ title, labels, series: slices }} chosen={chosen} onChoose={setChosen} />;
}

export const Charts = () => (
  <Section title="Charts">
    <Specimen title="Two series of a year">
      <Card>
        <BarChart isTurned hasTotals settings={settings(days(365), 2)} />
      </Card>
    </Specimen>
    <Specimen title="Five series">
      <Card>
        <BarChart settings={settings(branches, 5)} />
      </Card>
    </Specimen>
    <Specimen title="Stacks">
      <Card>
        <BarChart isStacked isTurned settings={settings(days(12), 3)} />
      </Card>
    </Specimen>
    <Specimen title="From left to right">
      <Card>
        <BarChart isHorizontal settings={settings(branches, 2)} />
      </Card>
    </Specimen>
    <Specimen title="Lines">
      <Card>
        <LineChart hasTotals settings={settings(days(31), 4)} />
      </Card>
    </Specimen>
    <Specimen title="Shares">
      <Card>
        <Pie />
      </Card>
    </Specimen>
    <Specimen title="A number">
      <Card>
        <Figure value="1,250" label="Tổng số nhân viên" color="#4BD693" />
      </Card>
    </Specimen>
    <Specimen title="A table">
      <DataTable
        rows={branches}
        columns={[
          { title: 'STT', width: 60, read: (_, at) => at + 1 },
          { title: 'Chi nhánh', width: 200, read: branch => branch },
          ...names.map((title, at) => ({ title, width: 120, isNumber: true, read: () => at * 12 })),
        ]}
      />
    </Specimen>
  </Section>
);
