import { type HttpApiResult, REQUEST_CANCELLED } from './httpApi';

/** The back end explains a refusal as a text or as a record with a message. */
export function explain(error: unknown, otherwise: string): string {
  const text = typeof error === 'object' && error && 'message' in error ? error.message : error;
  return typeof text === 'string' && text ? text : otherwise;
}

/** Nobody knows then whether the request has arrived. */
export const isUnanswered = ({ ok, code, error }: HttpApiResult) =>
  !ok && code === undefined && error !== REQUEST_CANCELLED;

/** The back end said no, or didn't answer; `isConnectionFailure` knows the latter by the code. */
export class RequestFailure extends Error {
  readonly code?: 'unavailable';
  readonly status?: number;

  constructor(
    readonly answer: HttpApiResult,
    otherwise = 'Request failed',
  ) {
    super(explain(answer.message || answer.error, otherwise));
    this.status = answer.code;
    if (isUnanswered(answer)) this.code = 'unavailable';
  }
}

/** The answer, if it is a yes. */
export function granted<Answer extends HttpApiResult>(answer: Answer, otherwise?: string): Answer {
  if (answer.ok && answer.success !== false) return answer;
  throw new RequestFailure(answer, otherwise);
}
