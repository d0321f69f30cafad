import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { showBriefMessage } from '@/services/notices';
import type { SimpleFormProps } from '@/ui/lists/useSimpleForm';
import { useSimpleForm } from '@/ui/lists/useSimpleForm';
import type { ClockPlace } from '../props';
import { type PlaceKind, typeOf } from './kinds';

export type PlaceFormProps = SimpleFormProps<ClockPlace> & { readonly componentId: string };

const paths = { create: 'wifi/add-wifi', update: 'wifi/update-wifi', remove: 'wifi/delete-wifi' } as const;

const telling = (message: MessageEntry, callback?: (place: ClockPlace) => void) => (place: ClockPlace) => {
  showBriefMessage(getIntl().formatMessage(message));
  callback?.(place);
};

/** The record that a place form edits, and how it is saved. */
export const usePlaceForm = (kind: PlaceKind, props: PlaceFormProps, start?: Partial<ClockPlace>) =>
  useSimpleForm<ClockPlace>({
    ...props,
    createCallback: telling(Messages.Add_success, props.createCallback),
    updateCallback: telling(Messages.update_success, props.updateCallback),
    paths,
    list: { path: 'wifi/list-wifi', query: typeOf(kind) },
    extra: typeOf(kind),
    removal: kind === 'location' ? typeOf(kind) : undefined,
    start,
  });

export type PlaceForm = ReturnType<typeof usePlaceForm>;
