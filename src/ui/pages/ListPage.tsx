import { Page, type PageProps } from './Page';

/**
 * A list or a chooser: white, with rows across the whole width. Holds a list that scrolls by itself, below
 * whatever stays above it: a search box, tabs.
 */
export const ListPage = (page: PageProps) => <Page {...page} />;
