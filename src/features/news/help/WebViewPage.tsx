import { useState } from 'react';
import { Messages as Files } from '@/messages/files';
import { Messages } from '@/messages/news';
import { clipboard } from '@/platform/device/clipboard';
import type { PropsOf } from '@/services/navigation';
import { openLink } from '@/services/navigation/openLink';
import { showBriefMessage } from '@/services/notices';
import { tellFailure } from '@/services/notices/failures';
import { moreButton } from '@/ui/bars/barButtons';
import { Site } from '@/ui/html/Site';
import { useIntl } from '@/ui/intl';
import { Page } from '@/ui/pages/Page';
import { offerActions } from '@/ui/showActionSheet';

/** A page of another site, which can also be opened or sent on by its address. */
export default function WebViewPage({ componentId, url }: PropsOf<'WEBVIEW_SCREEN'>) {
  const { formatMessage } = useIntl();
  const [shown, setShown] = useState(url);
  const copy = () =>
    clipboard.copy(shown).then(
      () => showBriefMessage(formatMessage(Files.link_copied)),
      error => tellFailure(error, true),
    );
  const showActions = () =>
    offerActions([
      { label: Messages.open_in_browser, onPress: () => openLink(shown) },
      { label: Messages.copy_link, onPress: copy },
    ]);
  return (
    <Page componentId={componentId} title={url} buttons={[moreButton(showActions)]}>
      <Site url={url} onVisit={setShown} />
    </Page>
  );
}
