import type { Context } from 'hono';
import { Hono } from 'hono';
import { ApiError, type Caller, type Mailbox } from '../types';
import { type Account, type AccountStore, AuthError, providersOf } from './accounts';
import { actionPage } from './actionPage';
import { identityOf } from './identity';
import type { ResetCodes } from './resetCodes';
import { isImpersonated, type Sessions } from './sessions';

type Body = Record<string, unknown>;
type Call = (body: Body, context: Context) => object;

export type AuthServerOptions = {
  accounts: AccountStore;
  sessions: Sessions;
  resetCodes: ResetCodes;
  mail: Mailbox;
  projectId: string;
  remove: (uid: string) => void;
};

/** Authentication as the Firebase SDK calls it when it is told to use an emulator. */
export function createAuthServer(options: AuthServerOptions): Hono {
  const { accounts, sessions, resetCodes, mail, projectId, remove } = options;

  const calls: Record<string, Call> = {
    signUp(body) {
      const email = text(body, 'email', 'ADMIN_ONLY_OPERATION');
      const password = text(body, 'password', 'MISSING_PASSWORD');
      const account = accounts.signUp({ email, password });
      const kind = 'identitytoolkit#SignupNewUserResponse';
      return {
        kind,
        localId: account.uid,
        email: account.email,
        ...sessions.start(account, 'password'),
      };
    },

    signInWithPassword(body) {
      const account = accounts.findByEmail(text(body, 'email', 'INVALID_EMAIL'));
      if (!account) throw new AuthError('EMAIL_NOT_FOUND');
      if (!accounts.hasPassword(account, text(body, 'password', 'MISSING_PASSWORD'))) {
        throw new AuthError('INVALID_PASSWORD');
      }
      const { uid, email, displayName } = account;
      return {
        localId: uid,
        email,
        displayName,
        registered: true,
        ...sessions.start(account, 'password'),
      };
    },

    signInWithCustomToken(body) {
      return {
        isNewUser: false,
        ...sessions.signInWithCustomToken(text(body, 'token', 'MISSING_CUSTOM_TOKEN')),
      };
    },

    signInWithIdp(body) {
      const identity = identityOf(text(body, 'postBody', 'INVALID_CREDENTIAL_OR_PROVIDER_ID'));
      const { emailVerified, rawUserInfo, ...stored } = identity;
      const { providerId, rawId, email, displayName, photoUrl } = stored;
      const known = accounts.findByIdentity(providerId, rawId);
      const sameEmail = known || !email ? undefined : accounts.findByEmail(email);
      if (sameEmail && !emailVerified) {
        return { needConfirmation: true, email, verifiedProvider: providersOf(sameEmail) };
      }
      const found = known ?? sameEmail;
      const account = found ?? accounts.signUp({ email, displayName, photoUrl, emailVerified });
      if (!known) {
        accounts.change(account.uid, {
          identities: [...account.identities, stored],
          displayName: account.displayName ?? displayName,
          photoUrl: account.photoUrl ?? photoUrl,
          emailVerified,
          // Whoever set a password without ever proving the address may be somebody else.
          passwordHash: account.emailVerified ? account.passwordHash : undefined,
        });
      }
      return {
        ...{ providerId, federatedId: rawId, localId: account.uid, email, emailVerified },
        ...{ displayName, fullName: displayName, photoUrl, rawUserInfo, isNewUser: !found },
        ...sessions.start(account, providerId),
      };
    },

    lookup(body) {
      const { account } = sessions.current(text(body, 'idToken', 'INVALID_ID_TOKEN'));
      return { users: [accountInfo(account)] };
    },

    update(body) {
      const { account, caller } = sessions.current(text(body, 'idToken', 'INVALID_ID_TOKEN'));
      refuseImpersonated(caller);
      const removed = Array.isArray(body.deleteAttribute) ? body.deleteAttribute : [];
      const next = accounts.change(account.uid, {
        displayName: removed.includes('DISPLAY_NAME')
          ? undefined
          : (optionalText(body.displayName) ?? account.displayName),
        photoUrl: removed.includes('PHOTO_URL')
          ? undefined
          : (optionalText(body.photoUrl) ?? account.photoUrl),
      });
      const password = optionalText(body.password);
      if (password === undefined) return accountInfo(next);
      return {
        ...accountInfo(next),
        ...sessions.start(accounts.setPassword(next.uid, password), 'password'),
      };
    },

    delete(body) {
      const { account, caller } = sessions.current(text(body, 'idToken', 'INVALID_ID_TOKEN'));
      refuseImpersonated(caller);
      remove(account.uid);
      return {};
    },

    createAuthUri(body) {
      const account = accounts.findByEmail(text(body, 'identifier', 'INVALID_IDENTIFIER'));
      const providers = account ? providersOf(account) : [];
      return { registered: Boolean(account), allProviders: providers, signinMethods: providers };
    },

    sendOobCode(body, context) {
      if (body.requestType !== 'PASSWORD_RESET') throw new AuthError('OPERATION_NOT_ALLOWED');
      const account = accounts.findByEmail(text(body, 'email', 'MISSING_EMAIL'));
      if (!account?.email) throw new AuthError('EMAIL_NOT_FOUND');
      const code = resetCodes.create(account.uid);
      const page = new URL('/emulator/action', context.req.url);
      page.search = new URLSearchParams({ mode: 'resetPassword', oobCode: code }).toString();
      mail.send({
        to: account.email,
        subject: 'Reset your password',
        text: `Choose a new password here:\n\n${page}\n\nThe link works for an hour. If you did not ask for it, ignore this mail.`,
        code,
      });
      return { email: account.email };
    },

    resetPassword(body) {
      const code = text(body, 'oobCode', 'INVALID_OOB_CODE');
      const account = accounts.find(resetCodes.owner(code));
      if (!account) throw new AuthError('USER_NOT_FOUND');
      const password = optionalText(body.newPassword);
      if (password !== undefined) {
        accounts.setPassword(account.uid, password);
        accounts.change(account.uid, { emailVerified: true });
        resetCodes.use(code);
      }
      return { email: account.email, requestType: 'PASSWORD_RESET' };
    },
  };

  const app = new Hono();

  app.post('/identitytoolkit.googleapis.com/v1/:call{accounts:[a-zA-Z]+}', async (context) => {
    const call = calls[context.req.param('call').slice('accounts:'.length)];
    if (!call) throw new AuthError('OPERATION_NOT_ALLOWED');
    return context.json(call(await context.req.json<Body>(), context));
  });

  app.post('/securetoken.googleapis.com/v1/token', async (context) => {
    const form = await context.req.parseBody();
    const session = sessions.refresh(text(form, 'refresh_token', 'MISSING_REFRESH_TOKEN'));
    return context.json({
      ...{ access_token: session.idToken, id_token: session.idToken, token_type: 'Bearer' },
      ...{ refresh_token: session.refreshToken, expires_in: session.expiresIn },
      ...{ user_id: session.uid, project_id: projectId },
    });
  });

  app.get('/emulator/action', (context) => context.html(actionPage));

  app.onError((error, context) => {
    if (!(error instanceof ApiError)) console.error(error);
    const message = error instanceof ApiError ? error.message : 'INTERNAL_ERROR';
    const code = error instanceof ApiError ? 400 : 500;
    return context.json(
      { error: { code, message, errors: [{ message, reason: 'invalid' }] } },
      code,
    );
  });

  return app;
}

function refuseImpersonated(caller: Caller) {
  if (isImpersonated(caller)) throw new AuthError('OPERATION_NOT_ALLOWED');
}

const optionalText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

function text(body: Body, name: string, missingCode: string): string {
  const value = optionalText(body[name]);
  if (value === undefined) throw new AuthError(missingCode);
  return value;
}

function accountInfo(account: Account) {
  const { uid, email, emailVerified, displayName, photoUrl, disabled } = account;
  const password = {
    providerId: 'password',
    rawId: email,
    federatedId: email,
    email,
    displayName,
    photoUrl,
  };
  return {
    ...{ localId: uid, email, emailVerified, displayName, photoUrl, disabled },
    createdAt: String(account.createdAt),
    lastLoginAt: String(account.lastLoginAt),
    validSince: String(Math.floor(account.validSince / 1000)),
    providerUserInfo: [
      ...account.identities.map((identity) => ({ ...identity, federatedId: identity.rawId })),
      ...(account.passwordHash ? [password] : []),
    ],
  };
}
