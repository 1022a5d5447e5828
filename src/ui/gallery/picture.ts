/** Stands for a photo, without a back end. */
export const PICTURE = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200"><rect width="200" height="200" fill="#FFA64D"/><circle cx="100" cy="100" r="60" fill="#FFE9B0"/></svg>',
)}`;
