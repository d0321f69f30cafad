import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/news';
import { Form } from '@/platform/files/form';
import { asFlag, asText, type Fields } from '@/records/changeRecord';
import { formatWithShopFormats } from '@/services/dates';
import { type Attachment, getFileName, toAttachment } from '@/services/files/attachment';
import { addFiles, readFile } from '@/services/files/fileParts';
import { type FileStore, hasChanged } from '@/services/files/fileStore';
import { withoutArrived } from '@/services/files/findMissingFiles';
import { type PickedPhoto, shrinkPhoto } from '@/services/files/photos';
import { isSameId } from '@/state/rows';
import type { CompanyRule } from '../props';
import { readHtml } from '../readHtml';

/** What the form of a rule holds. */
export interface RuleValues {
  readonly title: string;
  readonly summary: string;
  /** The address of the cover: on this device, if it is new. */
  readonly cover?: string;
  /** HTML, as its readers see it. */
  readonly description: string;
  readonly isShown: boolean;
}

export const ruleFields: Fields<RuleValues> = {
  title: [Common.title, asText],
  summary: [Messages.summary, asText],
  cover: [Messages.image, path => path && getFileName({ path })],
  description: [Common.content, asText],
  isShown: [Messages.show_hide, asFlag],
};

export const toValues = (rule?: CompanyRule): RuleValues => ({
  title: rule?.title ?? '',
  summary: rule?.summary ?? '',
  cover: rule?.thumbnail,
  description: readHtml(rule?.description),
  isShown: Number(rule?.status ?? 1) === 1,
});

interface Sent {
  readonly values: RuleValues;
  /** If the cover is new. */
  readonly photo?: PickedPhoto;
  readonly files: FileStore;
  /** An earlier try got no answer, and its files may have arrived. */
  readonly isRepeated?: boolean;
}

/** The service keeps the files of a rule as they are if none are sent, and else only those that are. */
async function filesOf({ files: store, isRepeated }: Sent, rule?: CompanyRule) {
  const files = await store.ready();
  if (!hasChanged(store.get())) return new Form<never>();
  const isRemoved = ({ id }: Attachment) => store.get().removed.some(one => isSameId(one.id, id));
  const stored = (rule?.files?.map(toAttachment) ?? files).filter(file => file.id && !isRemoved(file));
  const isKnown = ({ id }: Attachment) => files.some(one => isSameId(one.id, id));
  const arrived = isRepeated ? stored.filter(file => !isKnown(file)) : [];
  const added = withoutArrived(
    files.filter(({ id }) => id === undefined),
    arrived,
  );
  return addFiles(new Form<never>(), [...stored, ...added], { list: 'files[]' });
}

/** Without a new cover or any files, the service leaves those from before, and answers with them. */
export function keepsRemoved(
  { thumbnail, files = [] }: CompanyRule,
  { cover }: RuleValues,
  store: FileStore,
) {
  const { removed } = store.get();
  return (!cover && Boolean(thumbnail)) || files.some(({ id }) => removed.some(one => isSameId(one.id, id)));
}

const QUALITY = 0.9;

/** A cover from before would be found under the same name, so a new one gets another. */
const nameCover = (rule?: CompanyRule) =>
  rule ? `${formatWithShopFormats().format('MMDDYYYYHmmssa')}_img.jpg` : 'rule_img.jpg';

async function readCover(photo: PickedPhoto, rule?: CompanyRule) {
  // What can't be made smaller can't be read either, and is told by name.
  const smaller = await shrinkPhoto(photo, QUALITY).catch(() => photo);
  return readFile({ ...smaller, filename: nameCover(rule) });
}

/** `rule` is the one that is changed. A text that nobody has touched goes back as it is stored. */
export async function toForm(sent: Sent, rule?: CompanyRule) {
  const { values, photo } = sent;
  const { title, summary, cover, description, isShown } = values;
  const { parts } = await filesOf(sent, rule);
  const isUntouched = rule && description === toValues(rule).description;
  return new Form([
    ...parts,
    ...(rule ? [['id', rule.id] as const] : []),
    ...(photo && photo.path === cover ? [['thumbnail', await readCover(photo, rule)] as const] : []),
    ['title', title],
    ['status', isShown ? 1 : 0],
    ['summary', summary],
    ['description', isUntouched ? (rule.description ?? '') : description],
  ]);
}
