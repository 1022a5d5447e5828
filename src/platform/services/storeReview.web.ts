import { showAlert } from '../screen/alert';
import { settings } from '../settings';

/** Only for trying it out: the console of the local back end has a switch that sets the cookie. */
export async function canRequestReview(): Promise<boolean> {
  return settings.useEmulators && document.cookie.split('; ').includes('tavo_store_review=on');
}

export async function requestReview(): Promise<void> {
  showAlert({
    title: 'Enjoying Tavo?',
    message: 'On a phone, the store asks for a rating here.',
    buttons: [{ text: 'Not now', style: 'cancel' }],
  });
}
