import type { ScreenProps } from '@/services/navigation';

/** What notifications may open these screens with. They come from outside, so only what is named here is taken. */
type Data = Readonly<Record<string, unknown>>;

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

export const readSurvey = ({ survey_code }: Data): ScreenProps['MODAL_SURVEY'] | undefined =>
  isText(survey_code) ? { survey_code } : undefined;

export const readPage = ({ title, url }: Data): ScreenProps['WEB_VIEW'] | undefined =>
  isText(url) && /^https?:\/\//i.test(url) ? { title: isText(title) ? title : '', url } : undefined;

/** The service names the address in two ways. */
export function readSite({ title, source }: Data): ScreenProps['BROWSER'] | undefined {
  const { uri, url = uri } = (source ?? {}) as Data;
  const page = readPage({ title, url });
  return page && { title: page.title, source: { url: page.url } };
}

export const readReport = ({ reportType }: Data): ScreenProps['REPORT_PROBLEMS'] =>
  isText(reportType) ? { reportType } : {};

export function readPlace({ place }: Data): ScreenProps['MAPVIEW'] | undefined {
  const { latitude, longitude, name } = (place ?? {}) as Data;
  const point = { latitude: Number(latitude ?? Number.NaN), longitude: Number(longitude ?? Number.NaN) };
  if (!Number.isFinite(point.latitude) || !Number.isFinite(point.longitude)) return;
  return { place: { ...point, name: isText(name) ? name : undefined } };
}
