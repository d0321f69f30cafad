/*
 * Shows a button to zoom out and one to zoom in, each of which passes a fixed factor to zoomBy.
 */
import { StyleSheet, View } from 'react-native';
import { IconZoomIn, IconZoomOut } from '@/icons/charts';
import { Messages } from '@/messages/charts';
import { theme } from '@/theme';
import { IconButton } from '../buttons/IconButton';
import { useIntl } from '../intl';

/**
 * Plot spreads the whole result of usePlot into these, so the names must match.
 */
interface Props {
  readonly canShrink: boolean;
  readonly canGrow: boolean;
  readonly zoomBy: (factor: number) => void;
}

/** For those who can't use two fingers, and to see a whole month at once. */
export function ZoomButtons({ canShrink, canGrow, zoomBy }: Props) {
  const { formatMessage } = useIntl();
  // One flag sets both the disabled state and the paler icon, so the two always agree.
  const button = (Icon: typeof IconZoomIn, label: string, isOn: boolean, factor: number) => (
    <IconButton label={label} disabled={!isOn} onPress={() => zoomBy(factor)}>
      <Icon color={isOn ? theme.colorPrimary : theme.colorNeutral20} />
    </IconButton>
  );
  return (
    <View style={styles.row}>
      {button(IconZoomOut, formatMessage(Messages.zoom_out), canShrink, 1 / 2)}
      {button(IconZoomIn, formatMessage(Messages.zoom_in), canGrow, 2)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end' },
});
