import { useLoadMore } from './useLoadMore';

/**
 * One answer for a source, by the rules of `useLoadMore`: the newest request wins, and nothing
 * shows under another source. `refresh` asks again; the last answer stays until the next has come.
 * `amend` changes the answer by what the caller knows better, until then.
 */
export function useRead<Source, Data>(
  source: Source | null,
  read: (source: Source) => Promise<Data>,
) {
  const { datas, isLoading, error, refresh, change } = useLoadMore<Source, Data>(
    source,
    async (of) => ({ datas: [await read(of)], cursor: null, hasMore: false }),
    { keyOf: () => 'answer' },
  );
  const amend = (edit: (data: Data) => Data) => change((answers) => answers.map(edit));
  return { data: datas[0], isLoading, error, refresh, amend };
}
