export { HomeLayout } from './header/HomeLayout';
