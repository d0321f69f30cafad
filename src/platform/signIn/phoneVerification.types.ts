interface PhoneError {
  /** "auth/…" */
  readonly code?: string;
  readonly nativeErrorCode?: string | number;
  readonly nativeErrorMessage?: string;
}

/** The progress of a request to verify a phone number. */
export interface PhoneReport {
  /** A code has been sent, or the phone has read it by itself, or it has given up waiting for one. */
  readonly state: 'sent' | 'verified' | 'timeout' | 'error';
  readonly verificationId: string;
  /** The code, if the phone has read it by itself. */
  readonly code?: string | null;
  readonly error?: PhoneError | null;
}

/** Lets Firebase send the codes instead of the service. */
export interface PhoneVerification {
  /** True only on phones, in builds with a Firebase configuration. */
  isAvailable(): boolean;
  /** Verifies a number like "+84901000001". Returns a function that stops the reports. */
  verify(phoneNumber: string, listener: (report: PhoneReport) => void): () => void;
  /** Resolves to a token that proves the number. A wrong code fails with "auth/invalid-verification-code". */
  confirm(verificationId: string, code: string): Promise<string>;
}
