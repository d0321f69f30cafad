/*
 * Lays the time, the date and the user's name over the camera's picture. `Studio` places it inside
 * the view it takes a snapshot of, which is how the texts get into the photo. It ignores touches,
 * so they reach what lies beneath. The same component serves the live picture and the taken one:
 * `takenAt` alone decides whether the clock runs or stands still.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { IconPerson, IconWarningSign } from '@/icons/camera';
import { Messages } from '@/messages/common';
import { dayjs } from '@/services/dates/dayjs';
import { getShopTimeFormat } from '@/services/dates/formats';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { useTicking } from '../useTicking';

interface Props {
  /** When the picture was taken. Until then the stamp shows the current time. */
  readonly takenAt?: Date;
  readonly isOffline?: boolean;
}

/** The texts on the picture, which become part of the photo. */
export function Stamp({ takenAt, isOffline }: Props) {
  const { formatMessage } = useIntl();
  // Without `takenAt`, dayjs takes the current time. Cutting it to the minute gives the same
  // number at 14:05:10 and at 14:05:50, so the value changes once a minute. With `takenAt` it
  // stays the same.
  const time = dayjs(useTicking(() => dayjs(takenAt).startOf('minute').valueOf()));
  // Without a user or a name, the label at the bottom is left out.
  const name = useSelector(selectors.getUser)?.name;
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <View style={[styles.label, styles.time]}>
        <View style={styles.row}>
          <Text size={32} weight="semiBold" color="white">
            {time.format(getShopTimeFormat())}
          </Text>
          {isOffline && (
            <View style={styles.row}>
              <IconWarningSign width={20} height={20} />
              <Text weight="bold" color="white">
                Offline
              </Text>
            </View>
          )}
        </View>
        <Text size={18} color="white">
          {`${time.format(formatMessage(Messages.date_format))}\u00a0${time.format('dddd')}`}
        </Text>
      </View>
      {name ? (
        <View style={[styles.label, styles.row, styles.name]}>
          <IconPerson width={20} height={20} />
          <Text weight="semiBold" color="white" style={styles.shrink}>
            {name}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The time sits at the top left, the name at the bottom right. A long name wraps within 80% of the
 * width, for which its text must be allowed to shrink beside the icon.
 */
const styles = StyleSheet.create({
  label: { position: 'absolute', paddingHorizontal: 12, paddingVertical: 6, backgroundColor: theme.dark },
  time: {
    top: theme.space.page,
    left: theme.space.page,
    borderLeftWidth: 4,
    borderColor: theme.white,
  },
  name: { right: theme.space.page, bottom: theme.space.page, maxWidth: '80%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
});
