declare module '@2toad/profanity' {
  export class Profanity {
    constructor(options?: { wholeWord?: boolean });
    exists(text: string): boolean;
    censor(text: string): string;
  }
}
