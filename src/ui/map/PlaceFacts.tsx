import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/map';
import { readServerTime } from '@/services/dates';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { type Place, toKilometresAnHour } from './points';

interface Props {
  readonly place: Place;
  /** Of the workplace; the service's own without it. */
  readonly timezone?: string;
}

const Fact = ({ label, value }: Readonly<Record<'label' | 'value', string>>) => (
  <Text size={14} color="white">
    <Text size={14} weight="bold" color="white">
      {label}:
    </Text>{' '}
    {value}
  </Text>
);

/** When somebody was at a place, where that is, and how fast they moved. */
export function PlaceFacts({ place, timezone }: Props) {
  const { formatMessage } = useIntl();
  const { latitude, longitude, created_at, speed } = place;
  const pattern = `${formatMessage(Common.date_format)} HH:mm`;
  return (
    <>
      {created_at ? (
        <Fact
          label={formatMessage(Messages.time)}
          value={readServerTime(created_at, timezone).format(pattern)}
        />
      ) : null}
      <Fact label={formatMessage(Messages.location)} value={`${latitude},${longitude}`} />
      {speed === undefined ? null : (
        <Fact label={formatMessage(Messages.speed)} value={`${toKilometresAnHour(speed)} km/h`} />
      )}
    </>
  );
}
