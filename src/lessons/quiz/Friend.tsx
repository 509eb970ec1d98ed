/*
 * Draws the animal whose turn it is, thinking or laughing as the mood has it. The mood alone
 * decides on picture, movement and stars, and no state is kept here.
 */
import { View } from 'react-native';
import { Gesture } from '../../ui/Gesture';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Stars } from '../../ui/Stars';

/** They take turns. */
const FRIENDS = [
  { thinks: pictures.catThinking, laughs: pictures.catHappy },
  { thinks: pictures.bearThinking, laughs: pictures.bearHappy },
  { thinks: pictures.dragonThinking, laughs: pictures.dragonHappy },
  { thinks: pictures.dogThinking, laughs: pictures.dogHappy },
];
export type Mood = 'asking' | 'glad' | 'kind';

interface Props {
  /** Whose turn it is. */
  turn: number;
  mood: Mood;
  size: number;
}
/** One of the animals asks, and is glad with the child. */
export function Friend({ turn, mood, size }: Props) {
  // Turns go round the four animals: turn 5 gives 5 % 4 = 1, the bear. They have to be whole
  // numbers from 0 up, since -1 % 4 stays -1 and finds no animal.
  const { thinks, laughs } = FRIENDS[turn % FRIENDS.length];
  return (
    <View>
      {mood === 'glad' && <Stars reach={size * 0.9} />}
      <Gesture does={({ asking: undefined, glad: 'jump', kind: 'sway' } as const)[mood]}>
        <Picture
          source={mood === 'glad' ? laughs : thinks}
          fit="contain"
          style={{ width: size * 0.92, height: size }}
        />
      </Gesture>
    </View>
  );
}
