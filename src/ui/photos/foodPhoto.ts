/** Photos of dishes are kept as they were taken. */
export const FOOD_PHOTO_PICKER_IMAGE_QUALITY = 1;

/** Dishes are shown upright, three wide and four high. */
export const getFoodPhotoFrameHeight = (width: number): number => width / 0.75;
