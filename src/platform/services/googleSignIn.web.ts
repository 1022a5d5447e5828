import { chooseLocalAccount } from '../console/localAccountChooser';

export const signInWithGoogle = (): Promise<string | undefined> => chooseLocalAccount('google');
