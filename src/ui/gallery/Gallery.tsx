import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { store } from '#/core/store/store';
import { fontsReady } from '#/ui/fonts';
import { SafeAreaContainerView } from '#/ui/layout';
import { SnackBarProvider } from '#/ui/snackbar/SnackBarProvider';
import { Title1 } from '#/ui/text';

import { ButtonSection } from './sections/ButtonSection';
import { ColourSection } from './sections/ColourSection';
import { HeaderSection } from './sections/HeaderSection';
import { IconSection } from './sections/IconSection';
import { InputSection } from './sections/InputSection';
import { LanguageSection } from './sections/LanguageSection';
import { MediaSection } from './sections/MediaSection';
import { MenuSection } from './sections/MenuSection';
import { NoticeSection } from './sections/NoticeSection';
import { PictureSection } from './sections/PictureSection';
import { SheetSection } from './sections/SheetSection';
import { SortingSection } from './sections/SortingSection';
import { TextSection } from './sections/TextSection';

const SECTIONS = {
  Buttons: ButtonSection,
  'Dialogues and notices': NoticeSection,
  Sheets: SheetSection,
  'Inputs and search': InputSection,
  Menus: MenuSection,
  Headers: HeaderSection,
  Pictures: PictureSection,
  'Photos and animations': MediaSection,
  Sorting: SortingSection,
  Text: TextSection,
  Languages: LanguageSection,
  Colours: ColourSection,
  Icons: IconSection,
};

/** Every shared control, to find before you build. It runs in place of the app, for developers only. */
export function Gallery() {
  const [canDrawText, setCanDrawText] = useState(false);
  useEffect(() => {
    fontsReady().then(() => setCanDrawText(true));
  }, []);

  if (!canDrawText) return null;
  return (
    <GestureHandlerRootView style={styles.root}>
      <SafeAreaProvider>
        <Provider store={store}>
          <NavigationContainer>
            <BottomSheetModalProvider>
              <SafeAreaContainerView>
                <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
                  {Object.entries(SECTIONS).map(([title, Section]) => (
                    <View key={title}>
                      <Title1 accessibilityRole="header">{title}</Title1>
                      <Section />
                    </View>
                  ))}
                </ScrollView>
              </SafeAreaContainerView>
            </BottomSheetModalProvider>
            <SnackBarProvider />
          </NavigationContainer>
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  page: { gap: 32, paddingHorizontal: 18, paddingVertical: 24 },
});
