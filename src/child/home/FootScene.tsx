/*
 * Fills the measured room with square friends and lets each one run its own small cycle: a touch
 * makes it glad, a timer calms it again. The row sets the tap sound to undefined, and the touch
 * itself plays the giggle. The parent hears of a touch through onTouch.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { waits } from '../../app/waits';
import { Dance } from '../../ui/Dance';
import { forFingers } from '../../ui/FingerArea';
import { Gesture } from '../../ui/Gesture';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { playEffect } from '../../ui/sounds';
import { Tap } from '../../ui/Tap';
import { TapSound } from '../../ui/TapSound';
import { type FriendName, Waver } from '../../ui/Waver';

/**
 * The order decides who stays when room is short: the last ones are dropped first.
 */
const FRIENDS: { name: FriendName; waits: number }[] = [
  { name: 'bear', waits: pictures.bearHappy },
  { name: 'cat', waits: pictures.catHappy },
  { name: 'dog', waits: pictures.dogHappy },
  { name: 'dragon', waits: pictures.dragonHappy },
];

interface Props {
  height: number;
  room: number;
  /** What a touch does. */
  label: string;
  onTouch: (friend: View | null) => void;
}
/** The animals of the grove wait at the lower edge, as many as there is room for. Whoever is touched giggles and waves. */
export function FootScene({ height, room, label, onTouch }: Props) {
  // Each friend is as wide as it is high, so a room of 250 at a height of 100 holds two, the bear
  // and the cat. A room for more than four still gives four.
  return (
    <TapSound.Provider value={undefined}>
      <View style={styles.row}>
        {FRIENDS.slice(0, Math.floor(room / height)).map((friend, place) => (
          <Friend key={friend.name} {...{ ...friend, place, height, label, onTouch }} />
        ))}
      </View>
    </TapSound.Provider>
  );
}

interface FriendProps extends Omit<Props, 'room'> {
  name: FriendName;
  waits: number;
  place: number;
}
/**
 * The picture prop is renamed here because the effect below needs the imported waits, which holds
 * the durations.
 */
function Friend({ name, waits: picture, place, height, label, onTouch }: FriendProps) {
  const figure = useRef<View>(null);
  const [isGlad, setGlad] = useState(false);
  // Clearing the timer on unmount keeps it from setting the state of a friend that is gone.
  useEffect(() => {
    if (!isGlad) return;
    const calm = setTimeout(() => setGlad(false), waits.friendIsGlad);
    return () => clearTimeout(calm);
  }, [isGlad]);
  // Touches during the waving are dropped, so giggles don't pile up and onTouch is called once for
  // each round of gladness.
  const touch = () => {
    if (isGlad) return;
    setGlad(true);
    playEffect('giggle');
    onTouch(figure.current);
  };
  // Places 0 to 3 give ahead the values 1, 0.88, 0.76 and 0.64, so that the friends don't hop in
  // step.
  return (
    <Tap label={label} give={1.1} onPress={touch} {...(place > 0 && forFingers)}>
      <View ref={figure} style={[styles.friend, { width: height, height }]}>
        <Gesture does={isGlad ? 'jump' : undefined}>
          {isGlad ? (
            <Waver friend={name} height={height} seconds={0.8} />
          ) : (
            <Dance name="hop" seconds={4} ahead={1 - place * 0.12}>
              <Picture source={picture} fit="contain" style={{ width: height, height }} />
            </Dance>
          )}
        </Gesture>
      </View>
    </Tap>
  );
}
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end' },
  friend: { alignItems: 'center' },
});
