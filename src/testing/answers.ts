import { act } from '@testing-library/react-native';

type Question<Answer> = { resolve: (answer: Answer) => void; reject: (error: Error) => void };

/** A server that answers when the test says so, in any order. Questions count from 0. */
export function heldAnswers<Answer>() {
  const questions: Question<Answer>[] = [];
  const question = (index: number) => {
    const found = questions[index];
    if (!found) throw new Error(`Only ${questions.length} questions were asked`);
    return found;
  };
  return {
    ask: jest.fn(
      (..._asked: unknown[]) =>
        new Promise<Answer>((resolve, reject) => questions.push({ resolve, reject })),
    ),
    answer: (index: number, answer: Answer) => act(async () => question(index).resolve(answer)),
    refuse: (index: number) => act(async () => question(index).reject(new Error('Refused'))),
  };
}
