import { EnoughRoom } from '@/platform/app/EnoughRoom';
import { addButton } from '../bars/barButtons';
import { Foot } from './Foot';
import { Page, type PageProps } from './Page';

interface Props extends PageProps {
  /** Opens the form for a new row. */
  readonly onAdd?: () => void;
}

/**
 * A list or a chooser: white, with rows across the whole width. Holds a list that scrolls by itself, below
 * whatever stays above it: a search box, tabs.
 */
export const ListPage = ({ buttons = [], onAdd, foot, children, ...page }: Props) => (
  <Page {...page} buttons={onAdd ? [...buttons, addButton(onAdd)] : buttons}>
    <EnoughRoom>
      {children}
      {foot ? <Foot>{foot}</Foot> : null}
    </EnoughRoom>
  </Page>
);
