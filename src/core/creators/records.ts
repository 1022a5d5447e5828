import type { MediaItem, StoredTime } from '#/core/recipes/records';

/** What creator and folder operations answer instead of throwing. */
export interface OperationResult {
  success: boolean;
  message?: string;
  error?: string;
}

export const messageOf = (error: unknown, fallback = 'Unknown error'): string =>
  (error instanceof Error && error.message) || fallback;

export interface SocialLink {
  /** The creator's main link. */
  main?: boolean;
  /** "instagram", "tiktok" and so on; "other", "link" and "unknown" cannot be verified. */
  platform: string;
  link: string;
}

export interface CreatorCallToAction {
  is_enabled: boolean;
  link: string;
  /** Pictures of the button: a storage path, an address or null. */
  mobile: string | null;
  desktop: string | null;
}

export interface CreatorAdditionalLink {
  src: string;
  link: string;
  description: string;
}

export interface CreatorChannel {
  base_link?: string;
}

export type CreatorImageKind = 'header' | 'avatar' | 'cta';

/** A creator's public page. A stored document may lack any field except its id. */
export interface Creator {
  /** The document's id, added when it is read. */
  uid: string;
  name?: string;
  username?: string;
  /** The account that owns the page. */
  user_id?: string;
  /** Only "active" creators are listed. */
  status?: string;
  /** Higher is listed first. */
  display_priority?: number;
  followers?: number;
  featured?: boolean;
  biography?: string;
  bio?: string;
  color?: string;
  /** These three are a storage path, an address or null. */
  profile_photo?: string | null;
  header?: string | null;
  avatar?: string | null;
  media?: MediaItem | null;
  /** The page's pictures, told apart by `image_type`. */
  display_media?: MediaItem[];
  call_to_action?: CreatorCallToAction;
  social_links?: SocialLink[];
  additional_links?: CreatorAdditionalLink[];
  /** Verified accounts elsewhere by platform, written by the back end only. */
  channels?: { [platform: string]: CreatorChannel | undefined };
  nutrition?: string;
  website?: string;
  experience?: string;
  approved_by?: string;
  created_at?: StoredTime;
  updated_at?: StoredTime;
}

/** The page that a new creator starts from. */
export const DEFAULT_CREATOR_DATA = {
  name: '',
  username: '',
  user_id: '',
  display_priority: 0,
  biography: '',
  color: '#000000',
  profile_photo: null,
  media: null,
  display_media: [],
  header: null,
  avatar: null,
  call_to_action: { is_enabled: false, link: '', mobile: null, desktop: null },
  social_links: [{ main: false, platform: '', link: '' }],
  additional_links: [{ src: '', link: '', description: '' }],
  channels: {},
  nutrition: 'enabled',
} satisfies Omit<Creator, 'uid'>;
