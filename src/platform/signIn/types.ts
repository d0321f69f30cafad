/** What a provider hands over about a person who agrees. */
export interface Consent {
  readonly idToken?: string;
  readonly accessToken?: string;
  /** Its digest stands in the id token, which so can't be used a second time. */
  readonly nonce?: string;
}

export interface Provider {
  /** Configured in this build, and possible on this device. */
  isAvailable(): boolean;
  /** Gives nothing when the person changed their mind. */
  signIn(): Promise<Consent | undefined>;
}
