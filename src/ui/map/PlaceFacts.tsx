import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/map';
import { readServerTime } from '@/services/dates';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { type Place, toKilometresPerHour } from './points';

interface Props {
  readonly place: Place;
  /** Of the workplace; by default that of the service. */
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

/** When somebody was at a place, on the workplace's clock; empty if that isn't known. */
export function useTimeThere({ created_at }: Place, timezone?: string) {
  const { formatMessage } = useIntl();
  return created_at
    ? readServerTime(created_at, timezone).format(`${formatMessage(Common.date_format)} HH:mm`)
    : '';
}

/** When somebody was at a place, its coordinates, and how fast they were moving. */
export function PlaceFacts({ place, timezone }: Props) {
  const { formatMessage } = useIntl();
  const { latitude, longitude, speed } = place;
  const time = useTimeThere(place, timezone);
  return (
    <>
      {time ? <Fact label={formatMessage(Common.time)} value={time} /> : null}
      <Fact label={formatMessage(Common.location)} value={`${latitude},${longitude}`} />
      {speed === undefined ? null : (
        <Fact label={formatMessage(Messages.speed)} value={`${toKilometresPerHour(speed)} km/h`} />
      )}
    </>
  );
}
