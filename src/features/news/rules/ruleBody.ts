import { Form } from '@/platform/files/form';
import { formatWithShopFormats } from '@/services/dates';
import { addFiles, readFile } from '@/services/files/fileParts';
import type { FileStore } from '@/services/files/fileStore';
import { type PickedPhoto, shrinkPhoto } from '@/services/files/photos';
import type { CompanyRule } from '../props';

/** A rule while it is being written. */
export interface Draft {
  readonly title: string;
  readonly summary: string;
  /** The address of the cover that the service has. */
  readonly storedCover?: string;
  /** A new cover, in its own size. */
  readonly photo?: PickedPhoto;
  /** HTML; undefined until it has been changed. */
  readonly description?: string;
  readonly isShown: boolean;
}

export const toDraft = (rule?: CompanyRule): Draft => ({
  title: rule?.title ?? '',
  summary: rule?.summary ?? '',
  storedCover: rule?.thumbnail,
  isShown: Number(rule?.status ?? 1) === 1,
});

/** A rule as it is stored. */
export const toStored = (rule: CompanyRule) => ({
  ...toDraft(rule),
  description: rule.description ?? '',
  rule,
});

/** The service keeps the files of a rule as they are if none are sent. */
async function filesOf(store: FileStore) {
  const files = await store.ready();
  const isChanged = store.get().removed.length > 0 || files.some(({ id }) => id === undefined);
  return isChanged ? addFiles(new Form<never>(), files, { list: 'files[]' }) : new Form<never>();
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

export async function toForm(draft: Draft, files: FileStore, rule?: CompanyRule) {
  const { title, summary, photo, description = '', isShown } = draft;
  const { parts } = await filesOf(files);
  return new Form([
    ...parts,
    ...(rule ? [['id', rule.id] as const] : []),
    ...(photo ? [['thumbnail', await readCover(photo, rule)] as const] : []),
    ['title', title],
    ['status', isShown ? 1 : 0],
    ['summary', summary],
    ['description', description],
  ]);
}
