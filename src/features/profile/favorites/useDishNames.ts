import { useEffect, useRef, useState } from 'react';

import type { UserPlate } from '#/core/plates/records';
import { fetchRecipesByIds } from '#/core/recipes/documents';

/** What the plates show, by the ids of their recipes. The names follow the pictures. */
export function useDishNames(plates: readonly UserPlate[]): Record<string, string | undefined> {
  const [names, setNames] = useState<Record<string, string | undefined>>({});
  const asked = useRef(new Set<string>());

  useEffect(() => {
    const ids = new Set(plates.map(({ recipe_id }) => recipe_id ?? ''));
    const missing = [...ids].filter((id) => id && !asked.current.has(id));
    if (!missing.length) return;
    for (const id of missing) asked.current.add(id);
    fetchRecipesByIds(missing).then(
      (recipes) => {
        const found = Object.fromEntries(recipes.map(({ uid, name }) => [uid, name]));
        setNames((known) => ({ ...known, ...found }));
      },
      // The plates can be chosen without them.
      () => {},
    );
  }, [plates]);

  return names;
}
