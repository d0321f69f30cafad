/** People of the made-up company whose situation never changes, by the phone number they sign in with. */
export const signIns = {
  /** Has a shift that is about to start. */
  employee: '0901000001',
  manager: '0901000002',
  twoWorkplaces: '0901000003',
  /** Must give a photo or a QR code when clocking. */
  photoOrCode: '0901000004',
  noShift: '0901000005',
  /** Clocked in earlier today and has not clocked out. */
  openShift: '0901000006',
} as const;

export type SignIn = keyof typeof signIns;
