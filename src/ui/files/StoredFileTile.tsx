/*
 * Joins the state of a stored document to its tile: the hook tells where the file is, and the tile
 * shows a matching mark.
 */
import { ActivityIndicator } from 'react-native';
import { IconFileDownload, IconFileOpen } from '@/icons/files';
import type { Attachment } from '@/services/files/attachment';
import { theme } from '@/theme';
import { ProgressRing } from '../states/ProgressRing';
import { FileTile } from './FileTile';
import { useStoredFile } from './useStoredFile';

/** A document of the service, which opens in another app or, in browsers, in a tab. */
export function StoredFileTile({ file }: { readonly file: Attachment }) {
  const { status, progress, press } = useStoredFile(file);
  // Has an entry for every status of the hook.
  const marks = {
    checking: <ActivityIndicator size="small" color={theme.colorPrimary} />,
    away: <IconFileDownload color={theme.colorNeutral40} />,
    fetching: <ProgressRing part={progress} />,
    here: <IconFileOpen color={theme.colorPrimary} />,
  };
  // While checking or fetching there is no `press`, which disables the tile.
  return <FileTile file={file} onPress={press && (() => void press())} state={marks[status]} />;
}
