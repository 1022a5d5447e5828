import { FirebaseServices, getAPIBaseURL } from '#/core/backend/services';
import { EXTENDED_TIMEOUT_MS } from '#/core/http/httpApi';
import { fetchWithin } from '#/platform/services/fetchWithin';

export type SeedFile =
  { ok: true; content: ArrayBuffer; fileName: string } | { ok: false; error: string };

/** The answer is a file, which the client for JSON can't take. */
export async function adminSeedFetchJobCsv(jobId: string): Promise<SeedFile> {
  const base = getAPIBaseURL().replace(/\/$/, '');
  if (!base) return { ok: false, error: 'API base URL not configured' };
  const token = await FirebaseServices.auth.currentUser?.getIdToken();
  return fetchWithin(
    EXTENDED_TIMEOUT_MS,
    `${base}/admin/reviews/seed/download?${new URLSearchParams({ job_id: jobId })}`,
    (answer) => readFile(answer, jobId),
    { headers: token ? { Authorization: `Bearer ${token}` } : {} },
  );
}

async function readFile(answer: Response, jobId: string): Promise<SeedFile> {
  if (!answer.ok) {
    const other = answer.status === 404 ? 'CSV not found' : `HTTP ${answer.status}`;
    return { ok: false, error: (await errorIn(answer)) ?? other };
  }
  const named = /filename="([^"]+)"/.exec(answer.headers.get('content-disposition') ?? '');
  return {
    ok: true,
    content: await answer.arrayBuffer(),
    fileName: named?.[1] ?? `seed-${jobId.slice(0, 8)}.csv`,
  };
}

async function errorIn(answer: Response): Promise<string | undefined> {
  const { error } = Object(await answer.json().catch(() => null));
  return typeof error === 'string' ? error : undefined;
}
