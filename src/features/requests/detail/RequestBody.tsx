/*
 * Builds the main card of a request. The type of the request selects a function that turns it into
 * a head and rows, with a form of custom fields as the fallback; the card then sets these around
 * the lines, the settled advances and the attachments. Types that have neither a function nor
 * custom fields get no card.
 */
import { Messages as Common } from '@/messages/common';
import { findByType, type RequestType } from '@/services/constants';
import { writeDate } from '@/services/dates';
import type { EmployeeRequest } from '@/state';
import { answersOf, writeAnswer } from '@/subjects/requests/values';
import { Card, CardLine } from '@/ui/cards/Card';
import { ViewDocument } from '@/ui/files/ViewDocument';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { BodyHead } from './BodyHead';
import { EntryRows } from './Entries';
import type { Body, ToBody } from './entries';
import { Lines } from './Lines';
import { moneyBodies } from './moneyBodies';
import { SettledAdvances } from './SettledAdvances';
import { timeBodies } from './timeBodies';

/**
 * Each half covers only some types. The full Record makes the type check fail if a new RequestType
 * is in neither of them.
 */
const bodies: Readonly<Record<RequestType, ToBody>> = { ...timeBodies, ...moneyBodies };

/**
 * The labels are the field names of the form itself, so they are plain text and are not
 * translated.
 */
const customBody = (request: EmployeeRequest): Body => ({
  head: [{ label: Common.date, value: writeDate(request.created_at) }],
  rows: answersOf(request).map(answer => ({
    label: answer.field_name ?? '',
    value: writeAnswer(answer),
  })),
});

function bodyOf(request: EmployeeRequest) {
  // A built-in type wins even if the request has custom fields too.
  const toBody = findByType(bodies, request.type) ?? (request.custom_fields && customBody);
  return toBody?.(request);
}

/**
 * Once a form has file fields, only their uploads count. Two fields with 2 and 0 files give 2, and
 * fields without any upload give an empty list, not the request's own `files`.
 */
function filesOf({ custom_fields, files = [] }: EmployeeRequest) {
  const uploads = (custom_fields?.type_files ?? []).flatMap(field => field.value_content?.files ?? []);
  return custom_fields?.type_files?.length ? uploads : files;
}

/** What is asked for. */
export function RequestBody({ request }: { readonly request: EmployeeRequest }) {
  const { formatMessage } = useIntl();
  const body = bodyOf(request);
  const { detail_items, products, costs, sub_request_type_obj, advances_obj = [] } = request;
  // The first list that is present wins, even an empty one: with `detail_items` of [] the products
  // are not looked at.
  const lines = detail_items ?? products ?? costs ?? [];
  const files = filesOf(request);
  // Both are needed: the sub-type of a settlement and at least one advance to show.
  const isSettlement = sub_request_type_obj?.value === 'reimbursement' && advances_obj.length > 0;
  // Comes after the hook, which has to run on each render.
  if (!body) return null;
  return (
    <Card>
      <BodyHead entries={body.head} />
      {(body.rows?.length || lines.length > 0) && <CardLine />}
      {body.top && <EntryRows rows={body.top} />}
      <Lines lines={lines} />
      {isSettlement && <SettledAdvances advances={advances_obj} />}
      {lines.length > 0 && <CardLine />}
      {body.rows && <EntryRows rows={body.rows} />}
      {files.length > 0 && (
        <ViewDocument data={files} label={<Text look="note">{formatMessage(Common.attachments)}</Text>} />
      )}
    </Card>
  );
}
