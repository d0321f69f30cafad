import { config } from '../../src/platform/config';

const collect = (type: string, purpose: string) => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: false,
  NSPrivacyCollectedDataTypePurposes: [`NSPrivacyCollectedDataTypePurpose${purpose}`],
});

/** What the service learns about people. The libraries for crashes and push messages bring lists of their own. */
const forTheService = [
  'Name',
  'EmailAddress',
  'PhoneNumber',
  'UserID',
  'DeviceID',
  // Where people clock in and out, and their way while a shift is followed.
  'PreciseLocation',
  'PhotosorVideos',
  // Colleagues whom people invite from their address book.
  'Contacts',
  // Salary advances take an address and a bank account; managers enter what people earn.
  'PhysicalAddress',
  'PaymentInfo',
  'OtherFinancialInfo',
  // Support tickets.
  'CustomerSupport',
  // Reasons, requests and comments.
  'OtherUserContent',
  // Working hours and the name of the Wi-Fi network.
  'OtherDataTypes',
];

export const privacyManifest = {
  NSPrivacyTracking: false,
  NSPrivacyCollectedDataTypes: [
    ...forTheService.map(type => collect(type, 'AppFunctionality')),
    ...(config.MIXPANNEL_KEY ? [collect('ProductInteraction', 'Analytics')] : []),
  ],
};
