import dayjs, { type Dayjs } from 'dayjs';
import vietnamese from 'dayjs/locale/vi';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import isoWeek from 'dayjs/plugin/isoWeek';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';
import { followIntl } from '@/messages/catalogue';
import { timezones } from './timezones';

for (const plugin of [customParseFormat, isoWeek, utc, timezones, localizedFormat]) dayjs.extend(plugin);

const capitalise = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

/** The library's names are meant for the middle of a sentence, ours begin a label. */
const labels = {
  ...vietnamese,
  weekdays: vietnamese.weekdays?.map(capitalise),
  months: vietnamese.months?.map(capitalise),
  formats: { ...vietnamese.formats, l: 'D/M/YYYY' },
};
dayjs.locale(labels, undefined, true);

followIntl(({ locale }) => dayjs.locale(locale));

/** Start-up does without dates: import this from screens and workflows that arrive later. */
export { type Dayjs, dayjs };
