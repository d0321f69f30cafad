import dayjs, { type Dayjs, type PluginFunc } from 'dayjs';
import vietnamese from 'dayjs/locale/vi';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import isoWeek from 'dayjs/plugin/isoWeek';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';
import { followIntl } from '@/messages/catalogue';
import { timezones } from './timezones';

/** In place of "Invalid Date" in whatever language. */
const writesNothingUnread: PluginFunc = (_, { prototype }) => {
  const { format } = prototype;
  prototype.format = function write(this: Dayjs, pattern?: string) {
    return this.isValid() ? format.call(this, pattern) : '';
  };
};

for (const plugin of [customParseFormat, isoWeek, utc, timezones, localizedFormat, writesNothingUnread])
  dayjs.extend(plugin);

const capitalise = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

/** The library's names are in lower case, for use within a sentence. Ours begin a label. */
const labels = {
  ...vietnamese,
  weekdays: vietnamese.weekdays?.map(capitalise),
  months: vietnamese.months?.map(capitalise),
  formats: { ...vietnamese.formats, l: 'D/M/YYYY', LL: 'D[\u00a0tháng\u00a0]M[\u00a0năm\u00a0]YYYY' },
};
dayjs.locale(labels, undefined, true);

followIntl(({ locale }) => dayjs.locale(locale));

/**
 * Keep this out of the start-up code, which must stay small: import it only in screens and workflows that are
 * loaded on demand.
 */
export { type Dayjs, dayjs };
