import { createContext } from 'react';

/** Moves the item of this key by so many places, for those who can't drag. */
export const MoveContext = createContext<(key: string, places: number) => void>(() => {});
