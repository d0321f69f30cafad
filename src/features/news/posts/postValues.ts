import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/news';
import { asFlag, asName, asText, type Fields } from '@/records/changeRecord';
import type { Employee, Unit } from '@/state';
import { idsOf, isSet } from '@/state/rows';
import type { Information } from '../props';
import { readHtml } from '../readHtml';

/** What the form of a post holds. */
export interface PostValues {
  readonly title: string;
  readonly category?: Unit;
  readonly regions: readonly Unit[];
  readonly branches: readonly Unit[];
  readonly departments: readonly Unit[];
  readonly employees: readonly Employee[];
  /** HTML, as its readers see it. */
  readonly message: string;
  readonly isPinned: boolean;
  readonly isReadRequired: boolean;
}

export const postFields: Fields<PostValues> = {
  title: [Common.title, asText],
  category: [Messages.category, asName],
  regions: 'list',
  branches: 'list',
  departments: 'list',
  employees: 'list',
  message: [Common.content, asText],
  isPinned: [Messages.pin_information, asFlag],
  isReadRequired: [Messages.require_confirmation_seen, asFlag],
};

export const toValues = (post?: Information): PostValues => ({
  title: post?.title ?? '',
  category: post?.category,
  regions: post?.regions ?? [],
  branches: post?.branches ?? [],
  departments: post?.departments ?? [],
  employees: post?.employees ?? [],
  message: readHtml(post?.message),
  isPinned: isSet(post?.is_pin),
  isReadRequired: isSet(post?.required_read),
});

/** A text that nobody has touched goes back as it is stored. */
export const toBody = (values: PostValues, post?: Information) => ({
  cat_id: values.category?.id,
  is_pin: values.isPinned ? 1 : 0,
  message: post && values.message === toValues(post).message ? (post.message ?? '') : values.message,
  required_read: values.isReadRequired ? 1 : 0,
  branches: idsOf(values.branches),
  departments: idsOf(values.departments),
  employees: idsOf(values.employees),
  regions: idsOf(values.regions),
  title: values.title,
});
