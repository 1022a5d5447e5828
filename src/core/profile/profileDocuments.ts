/** The document that every account has; the back end makes it soon after the account. */
export interface UserProfileDocument {
  uid: string;
  name?: string;
  username?: string;
  bio?: string | null;
  email?: string;
  /** How the person can sign in; "password" is one of them. */
  providers?: string[];
  profile_photo?: string;
  profile_banner?: string | null;
  profile_banner_original?: string | null;
  creator_id?: string;
  is_creator?: boolean;
  onboarding_complete?: boolean;
  onboarding_variant?: 'A' | 'B';
  status?: string;
  total_recipes_count?: number;
  friends_count?: number;
  tasteProfileSummary?: {
    total_saves: number;
    confidence: string;
    version: string;
    generatedAt: string;
  };
  created_at?: unknown;
  updated_at?: unknown;
  updated_by?: string;
  deleted_at?: unknown;
  deleted_by?: string;
}

export interface ProfileDocuments {
  fetchProfileByUserId: (uid: string) => Promise<UserProfileDocument | null>;
  checkProfileExists: (uid: string) => Promise<boolean>;
  updateProfile: (uid: string, fields: Partial<UserProfileDocument>) => Promise<void>;
  deleteProfile: (reason: string) => Promise<void>;
}

let connected: ProfileDocuments | undefined;

/** The accounts feature owns these documents, and the store below it can't import a feature. */
export function connectProfileDocuments(documents: ProfileDocuments): void {
  connected = documents;
}

export function profileDocuments(): ProfileDocuments {
  if (!connected) throw new Error('Profile documents are used before they were connected');
  return connected;
}
