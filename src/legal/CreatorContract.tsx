/*
 * Shows the text of the creator contract through the shared document view.
 */
import { LegalDocument } from './LegalDocument';
import { creatorContract } from './texts/creatorContract';

export const CreatorContract = () => <LegalDocument source={creatorContract} />;
