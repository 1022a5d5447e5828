import { statSync } from 'node:fs';
import type { Server } from 'node:http';
import { join } from 'node:path';
import indexes from '../firestore.indexes.json';
import { hasImpersonationEnded } from './api/impersonation';
import { createAccountStore } from './auth/accounts';
import { createResetCodes } from './auth/resetCodes';
import { authBodyLimit, createAuthServer } from './auth/server';
import { createSessions } from './auth/sessions';
import { createTokenSigner } from './auth/tokens';
import { createRemoteConfig } from './config/remoteConfig';
import { createAddressBook } from './console/addressBook';
import { createFeed } from './console/feed';
import { createMailbox } from './console/mailbox';
import { createRecorder } from './console/recorder';
import { consoleBodyLimit, createConsoleServer } from './console/server';
import { createShares } from './console/shares';
import { createDocumentStore } from './firestore';
import { createFunctionsServer, functionsBodyLimit } from './functions/server';
import { createImports } from './import/worker';
import { mayWriteFile } from './rules/files';
import { accessRules } from './rules/rules';
import { seeds } from './seed';
import { checkWhole, damage, isDamage, openDatabase } from './server/database';
import { createInstallation } from './server/installation';
import { closeServer, honoListener, listen, portOf } from './server/listen';
import { ownUrl } from './server/thisMachine';
import { completeSettings, type PartialSettings, settingsFromEnvironment } from './settings';
import { createFileStore } from './storage/files';
import { createStorageServer, storageBodyLimit } from './storage/server';
import { triggers } from './triggers';
import type { BackendSettings, Services } from './types';

type Ports = BackendSettings['ports'];
type PortName = keyof Ports;

export type Backend = {
  services: Services;
  /** The ports in use, also where 0 was asked for. */
  ports: Ports;
  /** Addresses of the same ports, e.g. `http://127.0.0.1:4000`. */
  urls: Record<PortName, string>;
  /** What `firestore.indexes.json` lacks for the queries so far. */
  missingIndexes: ReadonlySet<string>;
  /** Back to the demo data, or to nothing where there is none. */
  reset: () => Promise<void>;
  close: () => Promise<void>;
};

export async function startBackend(partial: PartialSettings = {}): Promise<Backend> {
  const settings = completeSettings(partial);
  try {
    return await start(settings);
  } catch (error) {
    if (!settings.dataFolder || !isDamage(error)) throw error;
    const advice = 'Move that folder away, and the next start makes a new one.';
    throw new Error(`The data in ${settings.dataFolder} is damaged. ${advice}`, { cause: error });
  }
}

async function start(settings: BackendSettings): Promise<Backend> {
  const { dataFolder, projectId, host } = settings;
  const now = () => new Date();
  const documentsFile = dataFolder && join(dataFolder, 'documents.db');
  const hasDocuments =
    documentsFile !== undefined && !!statSync(documentsFile, { throwIfNoEntry: false })?.size;
  const database = openDatabase(dataFolder, 'services.db');
  const installation = createInstallation(database);
  // Every start writes the signing key before it makes the file for documents, and the mark after it.
  if (hasDocuments ? installation.isNew() : installation.isFilled()) {
    throw damage('One of the two files was lost.');
  }

  const accountStore = createAccountStore(database, now);
  const signer = createTokenSigner(installation.signingKey(), now);
  const sessions = createSessions(signer, accountStore, projectId, now, (claims): boolean =>
    hasImpersonationEnded(claims, services),
  );
  const accounts = accountStore.service(sessions);
  const files = createFileStore(database, now);
  const documents = createDocumentStore({
    file: documentsFile,
    projectId,
    verify: accounts.verify,
    rules: accessRules,
    indexes,
  });
  const { store } = documents;

  const feed = createFeed();
  const mail = createMailbox(feed, now);
  const recorder = createRecorder(feed, now);
  const shares = createShares();
  const addressBook = createAddressBook();
  const config = createRemoteConfig();
  const services: Services = { store, accounts, files: files.service, mail, settings, now };
  for (const trigger of triggers) trigger(services);
  const imports = createImports(services);

  async function reset() {
    store.deleteTree('');
    for (const part of [accountStore, files, mail, recorder, shares, addressBook, config])
      part.clear();
    if (settings.demoData) for (const seed of seeds) await seed(services);
  }

  const servers: Server[] = [];
  async function close() {
    await imports.stop();
    await Promise.all(servers.map(closeServer));
    accountStore.close();
    documents.close();
    database.close();
  }

  const authServer = createAuthServer({
    accounts: accountStore,
    sessions,
    mail,
    settings,
    remove: accounts.delete,
    resetCodes: createResetCodes(database, now),
  });
  const storageServer = createStorageServer({
    files,
    verify: accounts.verify,
    mayWrite: (path, caller) =>
      accountStore.find(caller.uid) !== undefined && mayWriteFile(path, caller, store),
  });
  const functionsServer = createFunctionsServer(services, config);
  const consoleServer = createConsoleServer({
    services,
    config,
    feed,
    mail,
    recorder,
    shares,
    addressBook,
    reset,
  });
  const parts = {
    firestore: { name: 'the document store', handle: documents.handle },
    auth: { name: 'authentication', handle: honoListener(authServer, authBodyLimit) },
    storage: {
      name: 'file storage',
      handle: honoListener(storageServer, storageBodyLimit),
      publicReads: true,
    },
    functions: { name: 'functions', handle: honoListener(functionsServer, functionsBodyLimit) },
    console: { name: 'the console', handle: honoListener(consoleServer, consoleBodyLimit) },
  };

  const ports = { ...settings.ports };
  try {
    for (const name of Object.keys(parts) as PortName[]) {
      const { handle, ...part } = parts[name];
      const setting = `TAVO_${name.toUpperCase()}_PORT`;
      const server = await listen(handle, { ...part, setting, host, port: ports[name] });
      servers.push(server);
      ports[name] = portOf(server);
    }
    settings.ports = ports;
    if (!installation.isFilled()) {
      // The mark may have been lost with part of the file: then the documents aren't to be replaced.
      checkWhole(database);
      await reset();
      installation.markFilled();
    }
    accountStore.catchUp();
    imports.resume();
  } catch (error) {
    await close();
    throw error;
  }

  const { missingIndexes } = documents;
  return { services, ports, urls: urlsOf(host, ports), missingIndexes, reset, close };
}

function urlsOf(host: string, ports: Ports): Backend['urls'] {
  const urls = Object.entries(ports).map(([part, port]) => [part, ownUrl({ host }, port)]);
  return Object.fromEntries(urls);
}

async function runFromCommandLine() {
  try {
    const { urls, close } = await startBackend(settingsFromEnvironment(process.env));
    // What is acknowledged is on disk, and everybody else's work goes on.
    process.on('unhandledRejection', (error) => console.error('A failure was not handled:', error));
    console.info(`The local back end is ready: ${urls.console}`);
    for (const signal of ['SIGINT', 'SIGTERM'] as const) {
      process.once(signal, () => void close().then(() => process.exit(0)));
    }
  } catch (error) {
    console.error(error instanceof Error ? error.message : error);
    process.exitCode = 1;
  }
}

if (require.main === module) void runFromCommandLine();
