import type { Trigger } from '../types';
import { creatorSync } from './creatorSync';
import { deletedRecipes } from './deletedRecipes';
import { departures } from './departures';
import { endedAccounts } from './endedAccounts';
import { friendships } from './friendships';
import { kitchens } from './kitchens';
import { nameCopies } from './nameCopies';
import { newAccounts } from './newAccounts';
import { placedRecipes } from './placedRecipes';
import { plateCopies } from './plateCopies';
import { plateCounts } from './plateCounts';
import { publicProfiles } from './publicProfiles';
import { recipeCosts } from './recipeCosts';
import { reviewPhotos } from './reviewPhotos';
import { reviews } from './reviews';
import { roleClaims } from './roleClaims';
import { savedRecipes } from './savedRecipes';
import { savings } from './savings';

/** What happens by itself when something changes, one module per domain. */
export const triggers: Trigger[] = [
  newAccounts,
  endedAccounts,
  publicProfiles,
  nameCopies,
  friendships,
  departures,
  placedRecipes,
  kitchens,
  savedRecipes,
  deletedRecipes,
  roleClaims,
  reviews,
  plateCopies,
  plateCounts,
  savings,
  recipeCosts,
  creatorSync,
  reviewPhotos,
];
