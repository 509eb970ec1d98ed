/*
 * Lets a parent give an article one to five stars and one of six votes. What is saved locks a
 * group and lets the counts show, while what is picked decides how stars and votes are coloured. A
 * tap goes out through onRate, and the new state comes back as props.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Icon } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space, touch } from '../../ui/theme';
import { Panel } from './Panel';
import type { Said } from './said';
import { type ArticleText, articleTexts } from './texts';

const STARS = [1, 2, 3, 4, 5];
/**
 * The order carries meaning: a vote is sent as its place plus one, so 'excellent' goes out as 3.
 * Moving a name would give it the number and the count of another.
 */
const VOTES: ArticleText[] = ['recommend', 'consonance', 'excellent', 'interesting', 'useful', 'average'];

interface Props {
  /**
   * One count for each name in VOTES, in the same order; a gap shows as 0.
   */
  app: App;
  /** How many have given each of the votes. */
  counts: Id[];
  /**
   * Whether a group is locked depends on its key being there at all, which is why saidIn leaves
   * out a star or vote that isn't above zero instead of setting it to undefined.
   */
  saved: Said;
  picked: Said;
  onRate: (type: 'star' | 'vote', value: number) => void;
}
/** Stars and a vote, each given once. How others have voted shows afterwards. */
export function Opinion({ app, counts, saved, picked, onRate }: Props) {
  const word = (key: ArticleText) => say(app, articleTexts, key);
  // Without a star this is 0, so no star is coloured. Without a vote it is NaN, which equals no
  // value, so no vote looks picked.
  const [star, vote] = [Number(picked.star ?? 0), Number(picked.vote)];
  return (
    <Panel title={word('rateAndvote')}>
      <Txt>{word('pleaseRate')}</Txt>
      <View accessibilityRole="radiogroup" accessibilityLabel={word('goodRate')} style={styles.stars}>
        {STARS.map((count) => (
          <Tap
            key={count}
            label={`${word('goodRate')} ${count}`}
            accessibilityRole="radio"
            accessibilityState={{ checked: count === star }}
            disabled={'star' in saved}
            give={0.8}
            onPress={() => onRate('star', count)}
            style={styles.star}
          >
            <Icon name="star" size={40} color={count <= star ? colors.orange : colors.off} />
          </Tap>
        ))}
      </View>
      <Txt bold>{word('voteZone')}</Txt>
      <View accessibilityRole="radiogroup" accessibilityLabel={word('voteZone')} style={styles.votes}>
        {VOTES.map((name, place) => {
          // withSaid takes the one off again when it raises the count: value 3 raises counts[2],
          // the very count shown beside the third name.
          const value = place + 1;
          const isPicked = vote === value;
          // The numbers wait until the parent's own vote is saved; picking one isn't enough. A
          // third vote with four voices then reads as its name followed by (4).
          const text = saved.vote ? `${word(name)} (${counts[place] ?? 0})` : word(name);
          return (
            <Tap
              key={name}
              label={text}
              accessibilityRole="radio"
              accessibilityState={{ checked: isPicked }}
              disabled={'vote' in saved}
              onPress={() => onRate('vote', value)}
              style={[styles.vote, isPicked && styles.picked]}
            >
              <Txt bold={isPicked} color={isPicked ? colors.orangeDark : colors.ink}>
                {text}
              </Txt>
            </Tap>
          );
        })}
      </View>
    </Panel>
  );
}

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', justifyContent: 'center' },
  star: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  votes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.s },
  vote: {
    minHeight: touch,
    paddingHorizontal: space.l,
    borderRadius: radius.round,
    borderWidth: 2,
    borderColor: colors.white,
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  picked: { borderColor: colors.orange, backgroundColor: colors.orangePale },
});
