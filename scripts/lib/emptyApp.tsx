// What the start of the app is measured against: navigation, Firebase, and nothing to show.
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { onAuthStateChanged } from 'firebase/auth';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';

import { FirebaseServices, initializeFirebase } from '#/core/backend/services';

const Stack = createStackNavigator();

const Nothing = () => <Text>Nothing here</Text>;

function EmptyApp() {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => onAuthStateChanged(FirebaseServices.auth, () => setIsReady(true)), []);
  return (
    isReady && (
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Nothing" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    )
  );
}

initializeFirebase(true, '127.0.0.1');
registerRootComponent(EmptyApp);
