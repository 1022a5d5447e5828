import { chooseLocalAccount } from './localAccountChooser';

export const signInWithGoogle = (): Promise<string | undefined> => chooseLocalAccount('google');
