import { useFonts as load } from 'expo-font';

/** The rounded letters come while the logo is up; until then the system's own stand in. */
export function useFonts(): void {
  load({
    Fredoka: require('@expo-google-fonts/fredoka/500Medium/Fredoka_500Medium.ttf'),
    FredokaBold: require('@expo-google-fonts/fredoka/600SemiBold/Fredoka_600SemiBold.ttf'),
  });
}
