import { config } from '../../src/platform/config';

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
  // Ethnicity and religion, in the profiles of employees.
  'SensitiveInfo',
  // Support tickets, and the clock log that goes with them.
  'CustomerSupport',
  'OtherDiagnosticData',
  // Reasons, requests and comments.
  'OtherUserContent',
  // Working hours and the name of the Wi-Fi network.
  'OtherDataTypes',
];

/** What people do, who they are, and when they work. */
const forMixpanel = config.MIXPANNEL_KEY ? ['ProductInteraction', 'UserID', 'OtherDataTypes'] : [];

function collect(type: string) {
  const purposes = [
    forTheService.includes(type) && 'AppFunctionality',
    forMixpanel.includes(type) && 'Analytics',
  ].filter(Boolean);
  return {
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
    NSPrivacyCollectedDataTypeLinked: true,
    NSPrivacyCollectedDataTypeTracking: false,
    NSPrivacyCollectedDataTypePurposes: purposes.map(
      purpose => `NSPrivacyCollectedDataTypePurpose${purpose}`,
    ),
  };
}

export const privacyManifest = {
  NSPrivacyTracking: false,
  NSPrivacyCollectedDataTypes: [...new Set([...forTheService, ...forMixpanel])].map(collect),
};
