// No screen calls resolveAdminLikeBaseFromTargetTotal yet.

/** What an administrator adds to the likes of a curated plate; null and missing add nothing. */
type LikeBase = number | null | undefined;

export const resolveDisplayLikeCount = (base: LikeBase, count: number | null | undefined) =>
  (base ?? 0) + (count ?? 0);

/** The base that lifts the shown count to a target; null where the real likes reach it alone. */
export const resolveAdminLikeBaseFromTargetTotal = (target: number, realCount: number) =>
  Math.max(0, target - realCount) || null;
