/** What a provider returns when the user agrees. */
export interface Consent {
  readonly idToken?: string;
  readonly accessToken?: string;
  /** The id token contains its digest, so that nobody can use the token a second time. */
  readonly nonce?: string;
}

export interface Provider {
  /** Whether it is configured in this build, and works on this device. */
  isAvailable(): boolean;
  /** Resolves to undefined if the user cancels. */
  signIn(): Promise<Consent | undefined>;
}
