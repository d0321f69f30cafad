import { Site } from '@/ui/html/Site';
import { Page } from '@/ui/pages/Page';

interface Props {
  readonly componentId: string;
  readonly title: string;
  readonly url: string;
}

/** A page of another site, below its title. */
export default function SitePage({ componentId, title, url }: Props) {
  return (
    <Page componentId={componentId} title={title}>
      <Site url={url} />
    </Page>
  );
}
