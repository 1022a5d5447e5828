import type { enTranslation } from './en';

type MorePlurals<Key> = Key extends `${infer Name}_other`
  ? `${Name}_${'zero' | 'two' | 'few' | 'many'}`
  : never;

type Texts<Node> = {
  [Key in keyof Node]?: Node[Key] extends string ? string : Texts<Node[Key]>;
} & { [Key in MorePlurals<keyof Node>]?: string };

/**
 * The keys of English, and further plural forms. What is missing shows in English, so that a new
 * text can be tried at once; the tests ask for it, except of a regional variant.
 */
export type TextCatalogue = Texts<typeof enTranslation>;

type Paths<Node> = {
  [Key in keyof Node & string]: Node[Key] extends string
    ? Key | (Key extends `${infer Name}_other` ? Name : never)
    : `${Key}.${Paths<Node[Key]>}`;
}[keyof Node & string];

/** The full path of a text, as tables in the code hold it. A plural pair goes by its plain name. */
export type TextKey = Paths<typeof enTranslation>;
