/*
 * Shows the text of the terms of service through the shared document view.
 */
import { LegalDocument } from './LegalDocument';
import { termsOfService } from './texts/termsOfService';

export const TermsOfService = () => <LegalDocument source={termsOfService} />;
