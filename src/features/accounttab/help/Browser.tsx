import type { PropsOf } from '@/services/navigation';
import SitePage from './SitePage';

export default function Browser({ componentId, title, source }: PropsOf<'BROWSER'>) {
  return <SitePage componentId={componentId} title={title} url={source.url} />;
}
