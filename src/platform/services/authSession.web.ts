/** The browser's own storage keeps the session. */
export { getAuth as openAuth } from 'firebase/auth';
