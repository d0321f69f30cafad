/*
 * Shows the files chosen for a form and lets the user add or remove some. The list lives in the
 * `FileStore` that the parent passes in: this component reads it through `useValue` and changes it
 * only through `pick` and `remove`.
 */
import { Messages } from '@/messages/common';
import type { Attachment } from '@/services/files/attachment';
import type { FileStore } from '@/services/files/fileStore';
import { FormBlock } from '../form/FormBlock';
import { useEdit } from '../form/useEdit';
import { useIntl } from '../intl';
import { showActionSheet } from '../showActionSheet';
import { FileTiles } from './FileTiles';

interface Props {
  readonly label: string;
  readonly required?: boolean;
  readonly files: FileStore;
  /** "media" takes photos only. */
  readonly fileType?: 'media';
  /** How many photos there may be. */
  readonly most?: number;
  /** What is wrong with the files. */
  readonly error?: string;
}

/** The attachments of a form. */
export function DocumentPicker({ label, required, files, fileType, most, error }: Props) {
  const { formatMessage } = useIntl();
  const { files: chosen, waiting } = files.useValue(now => now);

  // Files still waiting take up room too: with `most` 5, three chosen and one waiting, 1 is left.
  // Without `most` this is undefined, and the add button stays.
  const room = most && Math.max(0, most - chosen.length - waiting);
  const edit = useEdit(chosen.map(({ path }) => path).join('\n'));

  async function add() {
    edit();
    if (fileType === 'media') return files.pick('gallery', room);
    const options = [formatMessage(Messages.documents), formatMessage(Messages.media)];
    // The sources stand in the same order as the options. A sheet closed without a choice gives
    // index -1, hence no source.
    const source = (['document', 'gallery'] as const)[(await showActionSheet({ options })) ?? -1];
    if (source) await files.pick(source);
  }

  function remove(file: Attachment) {
    edit();
    files.remove(file);
  }

  return (
    <FormBlock
      label={label}
      required={required}
      error={error}
      onPressAdd={room === 0 ? undefined : add}
      isBusy={waiting > 0}
    >
      {chosen.length > 0 && <FileTiles files={chosen} onRemove={remove} />}
    </FormBlock>
  );
}
