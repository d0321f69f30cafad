import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { showBriefMessage } from '@/services/notices';
import type { SimpleFormProps } from '@/subjects/simpleScreens/useSimpleForm';
import { useSimpleForm } from '@/subjects/simpleScreens/useSimpleForm';
import type { ClockPlace } from '../props';
import { type PlaceKind, typeOf } from './kinds';
import { placeShape } from './placeValues';

export interface PlaceFormProps extends SimpleFormProps<ClockPlace> {
  readonly componentId: string;
  readonly onCreated?: () => void;
}

const paths = { create: 'wifi/add-wifi', update: 'wifi/update-wifi', remove: 'wifi/delete-wifi' } as const;

/** The record that a place form edits, and how it is saved. */
export const usePlaceForm = (
  kind: PlaceKind,
  { onCreated, ...props }: PlaceFormProps,
  start?: Partial<ClockPlace>,
) =>
  useSimpleForm({
    ...props,
    ...placeShape,
    start,
    kind: 'clockPlace',
    onSaved(isNew) {
      showBriefMessage(getIntl().formatMessage(isNew ? Messages.Add_success : Messages.update_success));
      if (isNew) onCreated?.();
    },
    paths,
    list: { path: 'wifi/list-wifi', query: typeOf(kind) },
    toBody: values => ({ ...placeShape.toBody(values), ...typeOf(kind) }),
    removal: kind === 'location' ? typeOf(kind) : undefined,
  });

export type PlaceForm = ReturnType<typeof usePlaceForm>;
