import { useState } from 'react';
import { Messages as Files } from '@/messages/files';
import { Messages } from '@/messages/news';
import type { PropsOf } from '@/services/navigation';
import { openLink } from '@/services/navigation/openLink';
import { moreButton } from '@/ui/bars/barButtons';
import { copyText } from '@/ui/cards/copyText';
import { Site } from '@/ui/html/Site';
import { Page } from '@/ui/pages/Page';
import { offerActions } from '@/ui/showActionSheet';

/** A page of another site, which can also be opened or sent on by its address. */
export default function WebViewPage({ componentId, url }: PropsOf<'WEBVIEW_SCREEN'>) {
  const [shown, setShown] = useState(url);
  const showActions = () =>
    offerActions([
      { label: Messages.open_in_browser, onPress: () => openLink(shown) },
      { label: Messages.copy_link, onPress: () => copyText(shown, Files.link_copied) },
    ]);
  return (
    <Page componentId={componentId} title={url} buttons={[moreButton(showActions)]}>
      <Site url={url} onVisit={setShown} />
    </Page>
  );
}
