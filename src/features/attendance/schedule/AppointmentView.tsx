import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { formatWithShopFormats } from '@/services/dates';
import { openLink } from '@/services/navigation/openLink';
import { getPlaceLink } from '@/services/navigation/places';
import { theme } from '@/theme';
import { Link } from '@/ui/buttons/Link';
import { Card } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { PointPicker } from '@/ui/map/PointPicker';
import { Section } from '@/ui/Section';
import { Text } from '@/ui/Text';
import { type Appointment, writeTime } from './appointment';
import { NoteText } from './NoteText';

export function AppointmentView({ appointment }: { readonly appointment: Appointment }) {
  const { formatMessage } = useIntl();
  const { title, time, people, color, note, place } = appointment;
  const { address, point } = place;
  return (
    <>
      <Card>
        <View style={styles.title}>
          <View style={[styles.dot, { backgroundColor: color.value }]} />
          <Text role="heading" look="section" style={styles.text}>
            {title}
          </Text>
        </View>
        <Fact
          label={formatMessage(Common.date)}
          value={formatWithShopFormats(time.date).format('dddd, DD-MM-YYYY')}
        />
        <Fact bold label={formatMessage(Common.time)} value={writeTime(time)} />
        <Fact label={formatMessage(Common.staff)} value={people.map(({ name }) => name).join(', ')} />
      </Card>
      {note ? (
        <Section title={formatMessage(Lists.note)}>
          <Card>
            <NoteText text={note} />
          </Card>
        </Section>
      ) : null}
      {address && point ? (
        <Section title={formatMessage(Common.location)}>
          <Card>
            <Link onPress={() => void openLink(getPlaceLink(point))}>{address}</Link>
            <PointPicker point={point} />
          </Card>
        </Section>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  text: { flex: 1 },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
