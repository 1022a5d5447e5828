import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';

import { i18n } from '#/i18n';

import { titled } from './titled';

const Stack = createStackNavigator();
const Empty = () => null;

test('the title of an open screen follows a switch of language', async () => {
  i18n.addResource('de', 'translation', 'Settings.title', 'Einstellungen');
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Open" component={Empty} options={titled('Settings.title')} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  screen.getByText('Settings');
  await act(() => i18n.changeLanguage('de'));
  screen.getByText('Einstellungen');
});
