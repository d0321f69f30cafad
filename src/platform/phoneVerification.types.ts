interface PhoneError {
  /** "auth/…" */
  readonly code?: string;
  readonly nativeErrorCode?: string | number;
  readonly nativeErrorMessage?: string;
}

/** What has become of a request to verify a phone number. */
export interface PhoneReport {
  /** A code is on its way, or the phone has read it by itself, or has given up waiting for it. */
  readonly state: 'sent' | 'verified' | 'timeout' | 'error';
  readonly verificationId: string;
  /** As the phone read it. */
  readonly code?: string | null;
  readonly error?: PhoneError | null;
}

/** Has Firebase send the codes, in place of the service. */
export interface PhoneVerification {
  /** Only phones can, and only when the build holds a Firebase configuration. */
  isAvailable(): boolean;
  /** Takes a number like "+84901000001", and reports until the function that it gives is called. */
  verify(phoneNumber: string, listener: (report: PhoneReport) => void): () => void;
  /** Gives the token that proves the number. A wrong code rejects with `code` "auth/invalid-verification-code". */
  confirm(verificationId: string, code: string): Promise<string>;
}
