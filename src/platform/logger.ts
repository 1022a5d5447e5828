import { type Level, showLog } from './logConsole';

type Details = Record<string, unknown>;

/** Where log records go beside the console: the crash reporter, once it has started. */
export type LogReporter = {
  captureError: (error: unknown, details: Details) => void;
  log: (level: Level, message: string, details: Details) => void;
  setUser: (user: LogUser | null) => void;
};
export type LogUser = { id: string; email?: string; username?: string };

let reporter: LogReporter | undefined;

export function setSentryInstance(next: LogReporter): void {
  reporter = next;
}

/** Says whose device the reports come from. */
export function setSentryUserIdentity(user: LogUser): void {
  reporter?.setUser(user);
}

export function clearSentryUserIdentity(): void {
  reporter?.setUser(null);
}

export type Logger = {
  error: (message: string, details?: Details) => void;
  /** An error that is expected now and then: logged, not reported. */
  errorNoReport: (message: string, details?: Details) => void;
  warn: (message: string, details?: Details) => void;
  info: (message: string, details?: Details) => void;
  debug: (message: string, details?: Details) => void;
};

/** One logger a module; `context` names the module in each record. */
export function createLogger(context: Record<string, string>): Logger {
  const write = (level: Level, message: string, details: Details = {}, report = false) => {
    const record = { ...context, ...details };
    showLog(level, message, record);
    reporter?.log(level, message, record);
    if (report) reporter?.captureError(details.error ?? new Error(message), { message, ...record });
  };
  return {
    error: (message, details) => write('error', message, details, true),
    errorNoReport: (message, details) => write('error', message, details),
    warn: (message, details) => write('warn', message, details),
    info: (message, details) => write('info', message, details),
    debug: (message, details) => write('debug', message, details),
  };
}
