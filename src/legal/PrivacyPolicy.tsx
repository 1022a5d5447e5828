/*
 * Shows the text of the privacy policy through the shared document view.
 */
import { LegalDocument } from './LegalDocument';
import { privacyPolicy } from './texts/privacyPolicy';

export const PrivacyPolicy = () => <LegalDocument source={privacyPolicy} />;
