import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/files';
import { pickDocument } from '@/platform/files/documentPicker';
import { createValue } from '@/platform/value';
import { showBriefMessage } from '../notices';
import { createQueue } from '../queue';
import { notify } from '../reporting/crashReporter';
import { type Attachment, getMimeType } from './attachment';
import { getPhotos, shrinkPhoto } from './photos';

interface Contents {
  readonly files: readonly Attachment[];
  /** Stored files that the user has taken out. */
  readonly removed: readonly Attachment[];
  /** How many picked files aren't ready yet. */
  readonly waiting: number;
}

export type FileSource = 'gallery' | 'camera' | 'document';
export type FileStore = ReturnType<typeof createFileStore>;

function tellFailure(error: unknown) {
  notify(error);
  showBriefMessage(getIntl().formatMessage(Messages.file_cant_process));
}

/** The files of a form or a comment while it is being written. */
export function createFileStore(stored: readonly Attachment[] = [], quality = 0.7) {
  const contents = createValue<Contents>({ files: stored, removed: [], waiting: 0 });
  const inTurn = createQueue();
  const change = (changes: Partial<Contents>) => contents.set({ ...contents.get(), ...changes });

  /** One after the other: large photos would take too much memory at once, and they keep their order. */
  async function add(prepare: () => Promise<Attachment>) {
    change({ waiting: contents.get().waiting + 1 });
    await inTurn(async () => {
      const file = await prepare();
      change({ files: [...contents.get().files, file] });
    }).catch(tellFailure);
    change({ waiting: contents.get().waiting - 1 });
  }

  async function addDocument() {
    const picked = await pickDocument();
    if (picked) await add(async () => ({ ...picked, mime: getMimeType(picked) }));
  }

  return {
    get: contents.get,
    useValue: contents.useValue,
    watch: contents.watch,

    pick: (source: FileSource) =>
      source === 'document'
        ? addDocument().catch(tellFailure)
        : getPhotos(source, photo => void add(() => shrinkPhoto(photo, quality))),

    remove(file: Attachment) {
      const { files, removed } = contents.get();
      change({
        files: files.filter(one => one !== file),
        removed: file.id === undefined ? removed : [...removed, file],
      });
    },

    /** Starts again with these files. */
    reset: (files: readonly Attachment[] = []) => contents.set({ ...contents.get(), files, removed: [] }),

    /** All files, once the photos that are still being made smaller are among them. */
    ready: async () => {
      await inTurn(async () => {});
      return contents.get().files;
    },
  };
}
