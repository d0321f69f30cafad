import type { Attachment } from '@/services/files/attachment';
import type { Pictured } from '@/services/files/pictures';
import { readEncoded } from '@/services/words/text';
import type { Id } from '@/state';

/** What somebody wrote on a record, or what the service noted when the record changed. */
export interface Comment {
  readonly id: Id;
  /** "comment" for what people write; anything else was noted by the service. */
  readonly type: string;
  /** Names stand in it as "{0}", "{1}" and so on. */
  readonly content?: string | null;
  /** In a note of the service also old and new values, which may be HTML. */
  readonly mention_users?: readonly { readonly id?: Id; readonly name?: string | null }[] | null;
  /** The changed field. */
  readonly attribute?: string | null;
  readonly is_system?: boolean | number;
  readonly user_obj?: (Pictured & { readonly name?: string }) | null;
  readonly created_at: string;
  readonly updated_at?: string;
  readonly file_uploads?: readonly Attachment[] | null;
}

/** The kind of record and its id, as calls about comments name it. */
export interface Discussed {
  readonly source: 'request' | 'task' | 'information';
  readonly id?: Id;
  /** Of a task: people of this project can be mentioned. */
  readonly bundle_id?: Id;
}

export interface Piece {
  readonly text: string;
  /** Stands in the place of a number. */
  readonly isFilled: boolean;
}

/** Fills in the names, in one pass: a name that looks like a number in brackets stays as it is. */
export function readContent({ content, mention_users }: Comment): readonly Piece[] {
  const text = readEncoded(content ?? '').replaceAll('<br/>', '\n');
  const pieces = text.split(/\{(\d+)\}/).map((part, index): Piece => {
    if (index % 2 === 0) return { text: part, isFilled: false };
    const filler = mention_users?.[Number(part)];
    // An old or new value may be empty.
    return filler ? { text: filler.name ?? '', isFilled: true } : { text: `{${part}}`, isFilled: false };
  });
  return pieces.filter(piece => piece.text);
}

/** Who says what, for questions and notices. */
export const quote = (comment: Comment) =>
  `${comment.user_obj?.name ?? ''}: ${readContent(comment)
    .map(({ text }) => text)
    .join('')}`;
