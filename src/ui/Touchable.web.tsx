/** A browser knows itself which finger has tapped what. */
export { Pressable as Touchable } from 'react-native';
