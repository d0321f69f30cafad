import { StyleSheet, View } from 'react-native';
import { IconToolShifts } from '@/icons/managerTools';
import { IconRowChevron } from '@/icons/signs';
import { theme } from '@/theme';
import { tones } from '@/theme/tones';
import { AddButton } from '@/ui/buttons/AddButton';
import { Byline } from '@/ui/cards/Byline';
import { Card, CardLine } from '@/ui/cards/Card';
import { CardRow } from '@/ui/cards/CardRow';
import { CopyFact } from '@/ui/cards/CopyFact';
import { Fact } from '@/ui/cards/Fact';
import { IconTile } from '@/ui/cards/IconTile';
import { StatusPill } from '@/ui/cards/StatusPill';
import { Disclosure } from '@/ui/form/Disclosure';
import { Section as TitledCards } from '@/ui/Section';
import { Loaded } from '@/ui/states/Loaded';
import { doNothing } from './handlers';
import { people } from './people';
import { Section, Specimen } from './Section';

const names = Object.keys(tones) as readonly (keyof typeof tones)[];
const record = { data: 'Ca sáng', isLoading: false, retry: doNothing };
const loads = {
  'No answer yet': { isLoading: true, retry: doNothing },
  'No answer at all': { ...record, data: undefined, error: new Error('Network request failed') },
  'Nothing there': { ...record, data: undefined },
  'An earlier answer': { ...record, error: new Error('Network request failed') },
};

export const Cards = () => (
  <>
    <Section title="Cards">
      <View style={styles.page}>
        <TitledCards title="Ca làm việc" right={<StatusPill label="Đã duyệt" tone="good" />}>
          <Card>
            <Byline author={people[0]} day="28/02/2026" />
            <CardLine />
            <Fact label="Số công chuẩn trong tháng của nhân viên toàn thời gian" value="1.234.567,50" bold />
            <Fact label="Địa điểm" value="Kho trung tâm và điều phối khu vực miền Đông Nam Bộ, tầng hai" />
            <Fact label="Trạng thái" value={<StatusPill label="Chờ duyệt" tone="waiting" />} />
            <CopyFact label="Số tài khoản" value="0071000123456" />
            <Disclosure label="Thêm chi tiết">
              <Fact label="Ghi chú" value="Đổi ca" color="error" />
            </Disclosure>
          </Card>
        </TitledCards>
      </View>
      <CardRow
        left={
          <IconTile>
            <IconToolShifts />
          </IconTile>
        }
        title="Xếp ca"
        note="Chọn người cho những ca còn trống trong tuần này"
        right={<IconRowChevron />}
        onPress={doNothing}
      />
    </Section>
    <Section title="StatusPill">
      <View style={styles.pills}>
        {names.map(tone => (
          <StatusPill key={tone} label={tone} tone={tone} />
        ))}
        {['#1ECC78', '#303E65', '#FFE600'].map(color => (
          <StatusPill key={color} label={color} tone={{ color }} />
        ))}
      </View>
    </Section>
    <Section title="Loaded">
      {Object.entries(loads).map(([title, load]) => (
        <Specimen key={title} title={title}>
          <Loaded load={load}>{name => <Fact label="Ca" value={name} />}</Loaded>
        </Specimen>
      ))}
    </Section>
    <Section title="AddButton">
      <View style={styles.corner}>
        <AddButton label="Thêm" onPress={doNothing} />
      </View>
      <View style={styles.corner}>
        <AddButton isQuiet label="Thêm" onPress={doNothing} />
      </View>
    </Section>
  </>
);

const styles = StyleSheet.create({
  page: { padding: theme.space.page, backgroundColor: theme.background },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.label },
  corner: { height: 96, backgroundColor: theme.background },
});
