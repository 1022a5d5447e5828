/** Above the first section of the Social tab. */
export const SOCIAL_TOP_CONTENT_OFFSET = 8;
/** Above every further section. */
export const SOCIAL_SECTION_GAP = 28;
/** What sections keep free at the screen's sides. */
export const SOCIAL_SIDE = 18;
