import { useState } from 'react';

import type { UserPlate } from '#/core/plates/plates';

import { buildPlateEnrichmentKey, type PlateViewerItem } from './plateViewerItems';

export type ViewerPage = PlateViewerItem & {
  /** Stays the same while the plate is edited, even when that gives it another id. */
  key: string;
};

const keyOf = ({ plateOwnerId, plate }: PlateViewerItem) =>
  buildPlateEnrichmentKey(plateOwnerId, plate.uid);

/**
 * The pages in the order in which the viewer opened, so that a new plate in a live list doesn't push
 * another one before the eyes; each with what has become known of it since.
 */
export function useViewerPages(items: readonly PlateViewerItem[]) {
  const [opened] = useState(items);
  const [edited, setEdited] = useState<Record<string, UserPlate>>({});
  const current = new Map(items.map((item) => [keyOf(item), item]));

  const pages = opened.map((item): ViewerPage => {
    const key = keyOf(item);
    const latest = current.get(key) ?? item;
    return { ...latest, key, plate: withEdit(latest.plate, edited[key]) };
  });
  return {
    pages,
    /** For lists that don't hear of the change by themselves. */
    amend: (key: string, plate: UserPlate) => setEdited((all) => ({ ...all, [key]: plate })),
  };
}

/** Likes go on coming in after an edit, unless the plate got a new record, without any. */
function withEdit(plate: UserPlate, edit: UserPlate | undefined): UserPlate {
  if (!edit) return plate;
  return edit.uid === plate.uid ? { ...edit, like_count: plate.like_count } : edit;
}
