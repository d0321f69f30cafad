import { type ReactNode, useEffect } from 'react';
import { navigation } from './commands';
import { getFixedProps, loadScreen, useScreen } from './screens';
import { emit, screensOf, topScreen, useShown } from './shown';
import type { Frames, Layout, Options } from './types';

interface ContentProps extends Omit<Layout, 'options'> {
  readonly isPage?: boolean;
  /** Closes a screen that can't be loaded, if there is no back button around it. */
  readonly leave?: () => void;
  readonly frames: Frames;
  /** Only rendered once the screen has been loaded. */
  readonly children?: ReactNode;
}

/** Isn't rendered again when a screen changes its own options, so a screen can do so with each rendering. */
export function Content({ id, name, props, isPage = false, leave, frames, children }: ContentProps) {
  const Screen = useScreen(name);
  if (!Screen) return <frames.Loading isPage={isPage} />;
  if (Screen === 'failed') return <frames.Failed retry={() => void loadScreen(name)} leave={leave} />;
  return (
    <>
      <Screen {...props} {...getFixedProps(name)} componentId={id} />
      {children}
    </>
  );
}

/** Reports each visit to the screen. Rendered after it, so that the screen's own effects run first. */
function Appearance({ id, name }: Pick<Layout, 'id' | 'name'>) {
  const isCurrent = useShown(shown => topScreen(shown) === id);
  useEffect(() => {
    if (!isCurrent) return;
    emit({ type: 'willAppear', id, name });
    emit({ type: 'didAppear', id, name });
  }, [isCurrent, id, name]);
  return null;
}

function usePlace(id: string) {
  const entry = useShown(({ entries }) => entries.find(one => screensOf(one).includes(id)));
  const isLowest = useShown(({ entries }) => entries[0] === entry);
  const isModal = entry?.kind === 'modal' && entry.screens[0] === id;
  return { isModal, canGoBack: !isModal && !isLowest };
}

const noOptions: Options = {};

export function ScreenView({ id, frames }: { readonly id: string; readonly frames: Frames }) {
  const layout = useShown(({ layouts }) => layouts.get(id));
  const place = usePlace(id);
  if (!layout) return null;
  const { name, props, options = noOptions } = layout;
  return (
    <frames.Screen id={id} name={name} options={options} {...place}>
      <Content
        id={id}
        name={name}
        props={props}
        isPage={!place.isModal}
        leave={place.isModal ? navigation.back : undefined}
        frames={frames}
      >
        <Appearance id={id} name={name} />
      </Content>
    </frames.Screen>
  );
}
