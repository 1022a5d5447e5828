import { Body3 } from '#/ui/text';

/** Stands for the content that a control takes. */
export const Note = ({ text }: { text: string }) => <Body3>{text}</Body3>;
