/*
 * Looks for a newer app in the store, then for a newer script, and asks the user before acting on
 * what was found. Both finders give the same shape, a start function with the labels of the
 * answers, so the question is put in one place. A failed lookup rejects through to the caller.
 */
import { fetchVersion } from '@/effects/start/versionCheck';
import { Messages } from '@/messages/aboutApp';
import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { updates } from '@/platform/app/updates';
import { device } from '@/platform/device';
import { openLink } from '@/services/navigation/openLink';
import { askWhether } from '@/services/notices/ask';
import { behindSpinner, showSystemAlert } from '@/services/notices/overlays';

interface Update {
  readonly start: () => unknown;
  readonly agree: MessageEntry;
  /** Missing if the update is needed. */
  readonly refuse?: MessageEntry;
}
type Find = () => Promise<Update | undefined>;

/** The store's version comes first, because it may need another script. */
const findInStore: Find = async () => {
  const { versionCode = 0, url_app } = (await fetchVersion()).data ?? {};
  // Without a page to open there is no offer. With build 7, version 8 is offered and 7 is not; a
  // missing versionCode counts as 0.
  if (!url_app || Number(device.getBuildVersion()) >= versionCode) return;
  return { start: () => openLink(url_app), agree: Common.agree, refuse: Common.cancel };
};

const findScript: Find = async () => {
  // A result stands for a script that is already in place, so starting it takes only a restart.
  const installed = await updates.sync(() => {});
  if (!installed) return;
  const answers = installed.mandatory
    ? { agree: Common.continue }
    : { agree: Common.agree, refuse: Common.skip };
  return { start: updates.restart, ...answers };
};

/** Looks for a newer version, and starts it or opens its page in the store if the user agrees. */
export async function checkForUpdate() {
  const { formatMessage } = getIntl();
  const title = formatMessage(Messages.check_for_update);
  // The script is looked for only when the store has nothing newer, and the one spinner covers
  // both lookups.
  const found = findInStore().then(inStore => inStore ?? findScript());
  const update = await behindSpinner(found, formatMessage(Messages.app_checking_for_update));
  if (!update) {
    const content = formatMessage(Messages.app_up_to_date);
    return showSystemAlert({ title, content, okButtonText: formatMessage(Common.ok) });
  }
  // A needed update has no refuse, so the dialog gets no second label and leaves only the way on.
  const isWanted = await askWhether({
    title,
    content: formatMessage(Messages.confirm_update_from_store),
    leftButtonText: formatMessage(update.agree),
    rightButtonText: update.refuse && formatMessage(update.refuse),
    cancelable: false,
  });
  if (isWanted) await update.start();
}
