/** For calls about hundreds of records: the service has to answer each within seconds. */
export const toPortions = <T>(records: readonly T[], size = 50) =>
  Array.from({ length: Math.ceil(records.length / size) }, (_, at) =>
    records.slice(at * size, (at + 1) * size),
  );
