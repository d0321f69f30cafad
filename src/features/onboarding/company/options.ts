/*
 * Holds the fixed choices of the company form: sizes, pictures of business fields, purposes, and
 * ways of hearing about the service. For the last two, the table is also the source of the type:
 * its keys are what the answers store, and its values say how to draw them. The pages walk these
 * tables with `keysOf`, so a new entry brings its own tile and widens the type.
 */
import {
  BusinessBuildingIllustration,
  BusinessDistributionIllustration,
  BusinessHospitalIllustration,
  BusinessProductionIllustration,
  BusinessRetailerIllustration,
  OtherOptionIllustration,
  PurposeKpiIllustration,
  PurposeTaskIllustration,
  PurposeTimekeepingIllustration,
} from '@/icons/companySetup';
import {
  IconHeardAd,
  IconHeardBusiness,
  IconHeardFriend,
  IconHeardOther,
  IconHeardReviewBlog,
  IconHeardSearch,
  IconHeardUsedBefore,
} from '@/icons/heardAbout';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/companySetup';

/** What is shown, and what the service calls it. */
export const sizes = [
  { label: '1-15', value: '1-15' },
  { label: '16-50', value: '16-50' },
  { label: '51-200', value: '51-200' },
  { label: '200+', value: '200' },
];

/** By the key of the business field. */
export const fieldPictures = new Map([
  ['hospital', BusinessHospitalIllustration],
  ['production', BusinessProductionIllustration],
  ['building', BusinessBuildingIllustration],
  ['distribution', BusinessDistributionIllustration],
  ['retailer', BusinessRetailerIllustration],
]);

/** The service's keys don't say what the texts do. */
export const purposes = {
  timekeeping: {
    title: Messages.save_time_scheduling,
    description: Messages.content_save_time_scheduling,
    Picture: PurposeTimekeepingIllustration,
  },
  task: {
    title: Messages.track_hours_worked,
    description: Messages.content_track_hours_worked,
    Picture: PurposeTaskIllustration,
  },
  payroll: {
    title: Messages.process_your_team_pay,
    description: Messages.content_process_your_team_pay,
    Picture: PurposeTimekeepingIllustration,
  },
  kpi_okr: {
    title: Messages.manage_tasks_efficiently,
    description: Messages.content_manage_tasks_efficiently,
    Picture: PurposeKpiIllustration,
  },
  other: { title: Common.other, description: Messages.other_reasons, Picture: OtherOptionIllustration },
};
/**
 * These keys are sent as they are, in `use_purpose`, so renaming one changes what the service
 * receives. Choosing "Track hours worked", for instance, sends 'task'.
 */
export type Purpose = keyof typeof purposes;

/**
 * Unlike those of the purposes, these keys stay in the app: `toBody` sends the formatted label
 * instead, so a reworded or translated text changes what the service receives.
 */
export const heardAbout = {
  used_to_hoxly: { label: Messages.used_to_hoxly, Icon: IconHeardUsedBefore },
  recommend_from_friend: { label: Messages.recommend_from_friend, Icon: IconHeardFriend },
  recommend_from_business: { label: Messages.recommend_from_business, Icon: IconHeardBusiness },
  review_blog: { label: Messages.review_blog, Icon: IconHeardReviewBlog },
  saw_ad: { label: Messages.saw_ad, Icon: IconHeardAd },
  search_internet: { label: Messages.search_internet, Icon: IconHeardSearch },
  other: { label: Common.other, Icon: IconHeardOther },
};
export type HeardAbout = keyof typeof heardAbout;

/**
 * `Object.keys` promises no more than strings, so the cast relies on the table having no keys
 * beyond its type. They come in the order in which the entries are written, which is the order on
 * the screen.
 */
export const keysOf = <K extends string>(table: Readonly<Record<K, unknown>>) => Object.keys(table) as K[];
