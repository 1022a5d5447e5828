import {
  Body1,
  Body2,
  Body3,
  Body4,
  Body5,
  Display1,
  Display2,
  Display4,
  Display5,
  LinearGradientText,
  Logo1,
  Logo2,
  Logo3,
  Logo4,
  Logo5,
  Number1,
  StyledText,
  Subtitle1,
  Subtitle2,
  Subtitle3,
  Subtitle4,
  Subtitle5,
  TabBarLabelSubtitle,
  TabBarLabelTitle,
  TextInputBody2,
  TextInputSubtitle3,
  TextInputTitle3,
  Title1,
  Title2,
  Title3,
  Title4,
  Title5,
  Title6,
  Title7,
} from '#/ui/text';

import { Specimen } from '../Specimen';

const THEME_TEXTS = {
  Display1,
  Display2,
  Display4,
  Display5,
  Title1,
  Title2,
  Title3,
  Title4,
  Title5,
  Title6,
  Title7,
  Subtitle1,
  Subtitle2,
  Subtitle3,
  Subtitle4,
  Subtitle5,
  Body1,
  Body2,
  Body3,
  Body4,
  Body5,
  Number1,
  Logo1,
  Logo2,
  Logo3,
  Logo4,
  Logo5,
  TabBarLabelTitle,
  TabBarLabelSubtitle,
};
const HEADLINE = 'Cook from anywhere, with anyone';

export const TextSection = () => (
  <>
    <Specimen
      name="Title1 to Title7, Subtitle, Body, Display, Logo, Number1"
      use="All text of the screens. A style changes colour and alignment."
      isWide
    >
      {Object.entries(THEME_TEXTS).map(([name, Text]) => (
        <Text key={name} numberOfLines={1}>
          {name}
        </Text>
      ))}
    </Specimen>
    <Specimen name="StyledText" use="The same by design key, where a design names one." isWide>
      {Object.entries(StyledText).map(([name, Text]) => (
        <Text key={name} numberOfLines={1}>
          {name}
        </Text>
      ))}
    </Specimen>
    <Specimen name="LinearGradientText" use="A headline in the colours of the brand." isWide>
      <LinearGradientText>
        <Title1>{HEADLINE}</Title1>
      </LinearGradientText>
    </Specimen>
    <Specimen
      name="TextInputBody2, TextInputSubtitle3, TextInputTitle3"
      use="Plain text inputs outside of sheets, in three sizes."
      isWide
    >
      <TextInputBody2 placeholder="Body 2" accessibilityLabel="Body 2" />
      <TextInputSubtitle3 placeholder="Subtitle 3" accessibilityLabel="Subtitle 3" />
      <TextInputTitle3 placeholder="Title 3" accessibilityLabel="Title 3" />
    </Specimen>
  </>
);
