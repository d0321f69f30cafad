import { type CSSProperties, type ReactNode, useEffect } from 'react';
import { Column } from './Column';
import { Dim } from './Dim';
import { Pane } from './Pane';
import { Content, ScreenView } from './ScreenView';
import { emit, screensOf, useShown } from './shown';
import { Tabs } from './Tabs';
import type { Entry, Frames, Overlay } from './types';
import { useWayBack } from './wayBack';

interface Layer {
  readonly key: string;
  /** Darkens the layers below, which stay visible. A layer without this hides them. */
  readonly dim?: ReactNode;
  readonly content: ReactNode;
}

function toLayers(entry: Entry, frames: Frames): Layer[] {
  if (entry.kind === 'tabs') return [{ key: entry.id, content: <Tabs frames={frames} /> }];
  return screensOf(entry).map((id, index) => ({
    key: id,
    dim: entry.kind === 'modal' && index === 0 && <Dim under="modal" />,
    content: <ScreenView id={id} frames={frames} />,
  }));
}

const overlayLayer = (overlay: Overlay, frames: Frames): Layer => ({
  key: `overlay ${overlay.id}`,
  dim: !overlay.isOpaque && <Dim under="overlay" after={overlay.dimAfter} />,
  content: (
    <frames.Overlay>
      <Content id={overlay.id} name={overlay.name} props={overlay.props} frames={frames} />
    </frames.Overlay>
  ),
});

export function NavigationHost({ frames }: { readonly frames: Frames }) {
  const entries = useShown(shown => shown.entries);
  const overlays = useShown(shown => shown.overlays);
  useWayBack();
  useEffect(() => emit({ type: 'launched' }), []);

  const layers = [
    ...entries.flatMap(entry => toLayers(entry, frames)),
    ...overlays.map(overlay => overlayLayer(overlay, frames)),
  ];
  const lowest = layers.findLastIndex(({ dim }) => !dim);
  return (
    <div style={whole}>
      {layers.map(({ key, dim, content }, index) => (
        <Pane key={key} isShown={index >= lowest}>
          {dim}
          <Column isActive={index === layers.length - 1} isSolid={!dim}>
            {content}
          </Column>
        </Pane>
      ))}
    </div>
  );
}

const whole: CSSProperties = { flex: 1, position: 'relative', overflow: 'hidden' };
