/** People of the made-up company who are always in the same situation, with the phone numbers to sign in. */
export const signIns = {
  /** Has a shift that is about to start. */
  employee: '0901000001',
  manager: '0901000002',
  twoWorkplaces: '0901000003',
  /** Must give a photo or a QR code when clocking. */
  photoOrCode: '0901000004',
  noShift: '0901000005',
  /** Clocked in earlier today and has not clocked out. The workplace wants to know where they are. */
  openShift: '0901000006',
  /** Has not verified the address user7@example.com. */
  unverified: '0901000007',
  /** Gets the code in the reply, and need not type it. */
  givenCode: '0901000008',
  /** Gets the first code from Firebase, which only works on phones, and the next one from the service. */
  firebase: '0901000009',
  /** Must give a photo when clocking. */
  photo: '0901000010',
  /** Must scan a code when clocking. */
  code: '0901000011',
  /** Must be at the workplace when clocking, which is in Nguyễn Huệ street in Ho Chi Minh City. */
  farFromWork: '0901000012',
  leadsBranch: '0901000013',
  leadsRegion: '0901000014',
  /** Nobody can approve what this person asks for. */
  noApprover: '0901000015',
  /** Must say who approves a request, and the second one must for two levels. */
  choosesApprover: '0901000016',
  choosesTwoApprovers: '0901000017',
  /** Has never set a password. */
  noPassword: '0901000018',
} as const;

export type SignIn = keyof typeof signIns;
