import { type Data, toRecord } from '../readRecord';

export function readPartner({ partnerInfo }: Data) {
  const { term_and_conditions } = toRecord(partnerInfo);
  return { partnerInfo: { term_and_conditions: String(term_and_conditions ?? '') } };
}
