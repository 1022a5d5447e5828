import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { fetchUserReviewCount } from '#/core/reviews/reading';

/** Counted anew at each visit; undefined until it is known, and when counting fails. */
export function useReviewCount(uid: string | undefined): number | undefined {
  const isFocused = useIsFocused();
  const [count, setCount] = useState<number>();

  useEffect(() => {
    if (!uid || !isFocused) return;
    let isWanted = true;
    const show = (counted?: number) => isWanted && setCount(counted);
    fetchUserReviewCount(uid).then(show, () => show());
    return () => {
      isWanted = false;
    };
  }, [uid, isFocused]);

  return uid ? count : undefined;
}
