import { StyleSheet, View } from 'react-native';
import { Dance } from '../../ui/Dance';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';

const friends = [pictures.bearHappy, pictures.catHappy, pictures.dogHappy, pictures.dragonHappy];

/** The animals of the grove wait at the lower edge, as many as there is room for, and hop one after the other. */
export const FootScene = ({ height, room }: { height: number; room: number }) => (
  <View pointerEvents="none" style={styles.row}>
    {friends.slice(0, Math.floor(room / height)).map((friend, place) => (
      <Dance key={friend as number} name="hop" seconds={4} ahead={1 - place * 0.12}>
        <Picture source={friend as number} fit="contain" style={{ width: height, height }} />
      </Dance>
    ))}
  </View>
);
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end' },
});
