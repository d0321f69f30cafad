import { back, gotoRoute, type PropsOf } from '@/services/navigation';
import { CodePage } from './CodePage';
import { type SignInCodeProps, useSignInCode } from './useSignInCode';
import { type SignUpCodeProps, useSignUpCode } from './useSignUpCode';

type Props = (SignInCodeProps & { readonly signUp?: false }) | (SignUpCodeProps & { readonly signUp: true });

declare module '@/services/navigation' {
  interface ScreenProps {
    INPUT_VERIFICATION_CODE: Props;
  }
}

const SignInCode = (props: SignInCodeProps) => (
  <CodePage {...useSignInCode(props)} onClose={() => gotoRoute('INPUT_PHONE')} />
);
/** Leads back to the form, which finds out whether the number has a workplace. */
const SignUpCode = ({ componentId, ...props }: SignUpCodeProps & { readonly componentId: string }) => (
  <CodePage {...useSignUpCode(props, () => back(componentId))} />
);

/** Asks for the code sent to a phone, in the older kind of sign-in and for new workplaces. */
export default function VerificationCode(props: PropsOf<'INPUT_VERIFICATION_CODE'>) {
  return props.signUp ? <SignUpCode {...props} /> : <SignInCode {...props} />;
}
