import { guarded } from '../server/guarded';

/** Many changes in one go, as in an import of a whole kitchen, lead to one call for each id. */
export function gathering(work: (id: string) => void): (id: string) => void {
  const waiting = new Set<string>();
  const workOff = () => {
    const ids = [...waiting];
    waiting.clear();
    for (const id of ids) guarded(`A change of ${id}`, () => work(id));
  };
  return (id) => {
    if (!waiting.size) queueMicrotask(workOff);
    waiting.add(id);
  };
}
