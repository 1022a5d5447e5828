/*
 * Places a page within the whole row of ONBOARDING_PAGES by way of BasePage; onNextPress is left
 * out of its props because the children bring the button that leads on.
 */
import type { ReactNode } from 'react';

import { BasePage } from '../kit/BasePage';
import { ONBOARDING_PAGES } from '../pages';

export type EducationPageProps = {
  pageIndex: number;
  previousPageIndex: number;
  onBackPress: () => void;
  onNextPress: () => void;
};

type Props = Omit<EducationPageProps, 'onNextPress'> & { children: ReactNode };

export const EducationFrame = ({ pageIndex, children, ...frame }: Props) => (
  <BasePage {...frame} currentPageIndex={pageIndex} pagesCount={ONBOARDING_PAGES.length}>
    {children}
  </BasePage>
);
