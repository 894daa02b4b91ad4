/*
 * Shows the word Ready on the single page of a stack navigator, so the bench can measure a launch
 * with little more than the navigator; it waits for that text.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

const Stack = createNativeStackNavigator();
const Ready = () => <Text>Ready</Text>;

registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="page" component={Ready} />
    </Stack.Navigator>
  </NavigationContainer>
));
