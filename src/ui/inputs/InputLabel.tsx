import { Body4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { StyledTextTitleContainer } from './StyledTextTitleContainer';

export const InputLabel = ({ title }: { title: string }) => (
  <StyledTextTitleContainer>
    <Body4 numberOfLines={1} style={{ color: mainTheme.colors.neutral_7 }}>
      {title}
    </Body4>
  </StyledTextTitleContainer>
);
