import { getDecodeUriContent } from '@/services/words/text';
import type { Employee, Unit } from '@/state';
import { idsOf, isSet } from '@/state/rows';
import type { Information } from '../props';

/** A post while it is being written. */
export interface Draft {
  readonly title: string;
  readonly category?: Unit;
  readonly regions: readonly Unit[];
  readonly branches: readonly Unit[];
  readonly departments: readonly Unit[];
  readonly employees: readonly Employee[];
  /** HTML; undefined until it has been changed. */
  readonly message?: string;
  readonly isPinned: boolean;
  readonly isReadRequired: boolean;
}

export const toDraft = (post?: Information): Draft => ({
  title: post?.title ?? '',
  category: post?.category,
  regions: post?.regions ?? [],
  branches: post?.branches ?? [],
  departments: post?.departments ?? [],
  employees: post?.employees ?? [],
  isPinned: isSet(post?.is_pin),
  isReadRequired: isSet(post?.required_read),
});

/** A post as it is stored. */
export const toStored = (post: Information) => ({ ...toDraft(post), message: post.message ?? '', post });

/** The text as its readers see it. */
export const getMessage = (draft: Draft, post?: Information) =>
  draft.message ?? getDecodeUriContent(post?.message ?? '');

export const toBody = (draft: Draft) => ({
  cat_id: draft.category?.id,
  is_pin: draft.isPinned ? 1 : 0,
  message: draft.message ?? '',
  required_read: draft.isReadRequired ? 1 : 0,
  branches: idsOf(draft.branches),
  departments: idsOf(draft.departments),
  employees: idsOf(draft.employees),
  regions: idsOf(draft.regions),
  title: draft.title,
});
