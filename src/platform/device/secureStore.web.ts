// A browser has no store that other scripts of the page can't read: secrets go with the tab.

export const getSecret = async (key: string): Promise<string | null> => sessionStorage.getItem(key);
export const setSecret = async (key: string, value: string): Promise<void> =>
  sessionStorage.setItem(key, value);
export const deleteSecret = async (key: string): Promise<void> => sessionStorage.removeItem(key);
