/*
 * Fills its space with a centred busy circle that fades in after a delay. The outer view is there
 * from the first render, before the circle can be seen. Given `onLeave`, it also offers a way out
 * of the wait.
 */
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/common';
import { FadeIn } from '@/platform/motion/FadeIn';
import { ButtonShape } from '../buttons/ButtonShape';
import { useIntl } from '../intl';
import { BusyCircle, SPINNER_DELAY_MS } from '../states/LoadingOverlay';

interface Props {
  /**
   * Not shown if `onLeave` is given, since the text about still waiting takes its place.
   */
  readonly msg?: string;
  /**
   * Has to end the wait itself, for nothing here closes the spinner.
   */
  readonly onLeave?: () => void;
}

/** Blocks touches from the start, but only shows if the wait gets long. */
export default function Spinner({ msg, onLeave }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.place}>
      <FadeIn after={SPINNER_DELAY_MS}>
        <BusyCircle msg={onLeave ? formatMessage(Messages.still_waiting) : msg}>
          {onLeave && (
            <ButtonShape
              label={formatMessage(Messages.close)}
              look="outlined"
              color="white"
              onPress={onLeave}
            />
          )}
        </BusyCircle>
      </FadeIn>
    </View>
  );
}

const styles = StyleSheet.create({ place: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
