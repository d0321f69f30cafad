/*
 * Draws all open overlays in the order of the list, each in a layer of its own with a white wall
 * or a dimmed background behind the content. Without overlays it renders nothing at all, not even
 * the layer around them.
 */
import { StyleSheet, View } from 'react-native';
import { AboveAll } from './AboveAll';
import { Dim } from './Dim';
import { Content } from './ScreenView';
import { useShown } from './shown';
import type { Frames } from './types';

export function Overlays({ frames }: { readonly frames: Frames }) {
  const overlays = useShown(shown => shown.overlays);
  // Later siblings are drawn over earlier ones, so the last overlay is the top one and the only
  // one not hidden from screen readers.
  const top = overlays.at(-1);
  if (!top) return null;
  return (
    <AboveAll isModal>
      {overlays.map(overlay => (
        <View key={overlay.id} aria-hidden={overlay !== top} style={StyleSheet.absoluteFill}>
          {overlay.isOpaque ? (
            <View style={[StyleSheet.absoluteFill, styles.wall]} />
          ) : (
            <Dim under="overlay" after={overlay.dimAfter} />
          )}
          <frames.Overlay>
            <Content id={overlay.id} name={overlay.name} props={overlay.props} frames={frames} />
          </frames.Overlay>
        </View>
      ))}
    </AboveAll>
  );
}

const styles = StyleSheet.create({ wall: { backgroundColor: 'white' } });
