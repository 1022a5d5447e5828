// Like `keyValue`, for texts that may hold whole photos. A phone leaves those in files, which texts
// only name, while a browser's pages have them inside their addresses.

export { getAllKeys, multiGet, removeItem, setItem } from './keyValue';
