/*
 * Defines what the company form collects and its starting values, and turns the answers into the
 * body for the service. Fields and sources left unchosen become undefined there, and so do an
 * email and a phone number that the shop doesn't ask for.
 */
import type { MessageCatalog } from '@/messages/catalogue';
import type { Id, Shop } from '@/state';
import { type HeardAbout, heardAbout, type Purpose } from './options';

export interface BusinessField {
  readonly id: Id;
  readonly name: string;
  /** Names the picture. */
  readonly key?: string;
}

/**
 * `size` holds a value from `sizes`, not its label: '200' for "200+". `fields` keeps whole fields,
 * of which just the ids are sent.
 */
export interface Answers {
  readonly name: string;
  readonly email: string;
  readonly phone: string;
  readonly size: string;
  readonly fields: readonly BusinessField[];
  readonly purposes: readonly Purpose[];
  readonly heard: readonly HeardAbout[];
}

/**
 * One purpose is chosen from the start, so a new form doesn't open with the error about a missing
 * one.
 */
export const noAnswers: Answers = {
  name: '',
  email: '',
  phone: '',
  size: '1-15',
  fields: [],
  purposes: ['timekeeping'],
  heard: [],
};

/** A new company has an address of its own, which nobody has asked for yet. */
export const toBody = (
  { name, email, phone, size, fields, purposes, heard }: Answers,
  { address = '', need_field_update = [] }: Shop,
  isNew: boolean,
  { formatMessage }: MessageCatalog,
) => ({
  shop_name: name,
  address: isNew ? '' : address,
  latitude: null,
  longitude: null,
  number_employee_expected: size,
  email: need_field_update.includes('email') ? email : undefined,
  phone: need_field_update.includes('phone') ? phone : undefined,
  business_field_ids: fields.length ? fields.map(({ id }) => id) : undefined,
  use_purpose: purposes,
  hear_about_hoxly: heard.length ? heard.map(id => formatMessage(heardAbout[id].label)) : undefined,
});
