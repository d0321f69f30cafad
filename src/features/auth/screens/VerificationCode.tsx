import { CodePage } from './CodePage';
import { type SignInCodeProps, useSignInCode } from './useSignInCode';
import { type SignUpCodeProps, useSignUpCode } from './useSignUpCode';

type Props = (SignInCodeProps & { readonly signUp?: false }) | (SignUpCodeProps & { readonly signUp: true });

declare module '@/services/navigation' {
  interface ScreenProps {
    INPUT_VERIFICATION_CODE: Props;
  }
}

const SignInCode = (props: SignInCodeProps) => <CodePage {...useSignInCode(props)} />;
const SignUpCode = (props: SignUpCodeProps) => <CodePage {...useSignUpCode(props)} />;

/** Asks for the code sent to a phone, in the older kind of sign-in and for new workplaces. */
export default function VerificationCode(props: Props) {
  return props.signUp ? <SignUpCode {...props} /> : <SignInCode {...props} />;
}
