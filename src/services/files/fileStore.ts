import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/files';
import { pickDocument } from '@/platform/files/documentPicker';
import { createValue } from '@/platform/value';
import { showBriefMessage } from '../notices';
import { NotSent } from '../notices/failures';
import { createQueue } from '../queue';
import { notify } from '../reporting/crashReporter';
import { type Attachment, getMimeType } from './attachment';
import { getPhotos, type PickedPhoto, shrinkPhoto } from './photos';

interface Contents {
  readonly files: readonly Attachment[];
  /** Stored files that the user has taken out. */
  readonly removed: readonly Attachment[];
  /** How many picked files aren't ready yet. */
  readonly waiting: number;
}

export type FileSource = 'gallery' | 'camera' | 'document';
export type FileStore = ReturnType<typeof createFileStore>;

/** Whether there is something to send: `files.useValue(hasChanged)`. */
export const hasChanged = ({ files, removed, waiting }: Contents) =>
  waiting > 0 || removed.length > 0 || files.some(({ id }) => id === undefined);

function tellFailure(error: unknown) {
  notify(error);
  showBriefMessage(getIntl().formatMessage(Messages.file_cant_process));
}

/** The files of a form or a comment in the making. Large photos are made smaller, unless `quality` is "full". */
export function createFileStore(stored: readonly Attachment[] = [], quality: number | 'full' = 0.7) {
  const contents = createValue<Contents>({ files: stored, removed: [], waiting: 0 });
  const inTurn = createQueue();
  const change = (changes: Partial<Contents>) => contents.set({ ...contents.get(), ...changes });
  /** The names of picked files that couldn't be read. */
  const lost: string[] = [];

  /** One after the other: large photos would take too much memory at once, and they keep their order. */
  async function add({ filename }: Attachment, prepare: () => Promise<Attachment>) {
    change({ waiting: contents.get().waiting + 1 });
    await inTurn(async () => {
      const file = await prepare();
      change({ files: [...contents.get().files, file] });
    }).catch(error => {
      lost.push(filename ?? '');
      tellFailure(error);
    });
    change({ waiting: contents.get().waiting - 1 });
  }

  const addPhoto = (photo: PickedPhoto) =>
    add(photo, async () => (quality === 'full' ? photo : shrinkPhoto(photo, quality)));

  async function addDocument() {
    const picked = await pickDocument();
    if (picked) await add(picked, async () => ({ ...picked, mime: getMimeType(picked) }));
  }

  return {
    get: contents.get,
    useValue: contents.useValue,
    watch: contents.watch,

    pick: (source: FileSource, maxFiles?: number) =>
      source === 'document'
        ? addDocument().catch(tellFailure)
        : getPhotos(source, photo => void addPhoto(photo), { maxFiles }),

    remove(file: Attachment) {
      const { files, removed } = contents.get();
      change({
        files: files.filter(one => one !== file),
        removed: file.id === undefined ? removed : [...removed, file],
      });
    },

    /** Starts again with these files. */
    reset: (files: readonly Attachment[] = []) => contents.set({ ...contents.get(), files, removed: [] }),

    /**
     * All files, once the photos that are still being made smaller are among them. Rejects if one of these can't be
     * read, so that nothing is sent without it.
     */
    ready: async () => {
      const before = lost.length;
      await inTurn(async () => {});
      const name = lost[before];
      if (name !== undefined) throw new NotSent(getIntl().formatMessage(Messages.cannot_read_file, { name }));
      return contents.get().files;
    },
  };
}
