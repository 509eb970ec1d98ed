/*
 * Draws two sums of coins side by side, one for the chosen members and one for the whole family,
 * under a banner that gives way on low screens. Both sums are reckoned anew from the members' coin
 * fields at each drawing, so nothing here can lag behind the lists that are passed in. A coin of
 * "12" adds 12, and one that is null or no number adds 0.
 */
import { StyleSheet, View } from 'react-native';
import type { FamilyMemberRecord } from '../../api/records';
import type { App } from '../../app/App';
import { isLow } from '../../app/layout';
import { nameOfMember } from '../../app/members/members';
import { say } from '../../app/talk';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useTightWords } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { coinTexts } from './texts';

/** Whatever is no number counts as no coins. */
const sumOf = (members: FamilyMemberRecord[]): number =>
  members.reduce((sum, { coin }) => sum + (Number.parseInt(`${coin}`, 10) || 0), 0);

/**
 * Chosen may be empty: its sum is then 0 and the names are an empty text.
 */
interface Props {
  app: App;
  family: FamilyMemberRecord[];
  chosen: FamilyMemberRecord[];
}
/** How many coins the chosen members have, and the whole family. */
export function CoinTotals({ app, family, chosen }: Props) {
  // A hook, so it is called here at the top, before anything is left out, and not within the
  // condition that hides the banner.
  const hasPicture = !useTightWords();
  // The word between the names comes from the texts, because it differs by language: two names are
  // joined by ", " in English.
  const names = chosen.map((member) => nameOfMember(app, member)).join(say(app, coinTexts, 'and'));
  // Both totals are handed the names, but only the text total2 has a place for them; total has
  // none.
  const total = (text: 'total' | 'total2', members: FamilyMemberRecord[]) => (
    <View accessible style={styles.total}>
      <View style={styles.number}>
        <Icon name="coin" size={28} color={colors.orangeDark} />
        <Txt bold kind="huge" lines={1}>
          {sumOf(members)}
        </Txt>
      </View>
      <Txt center kind="small">
        {say(app, coinTexts, text, { names })}
      </Txt>
    </View>
  );
  // On a low screen the whole banner goes, title and picture, and the two totals remain. Elsewhere
  // tight words cost only the picture.
  return (
    <View style={styles.band}>
      {!isLow(app.state) && (
        <View style={styles.banner}>
          <Txt bold even kind="title" style={styles.title}>
            {say(app, coinTexts, 'title')}
          </Txt>
          {hasPicture && <Picture source={pictures.coins} fit="contain" style={styles.picture} />}
        </View>
      )}
      <View style={styles.totals}>
        {total('total2', chosen)}
        {total('total', family)}
      </View>
    </View>
  );
}

/**
 * The picture may shrink below its 159, as its minWidth is 0, and the title takes the room that is
 * left.
 */
const styles = StyleSheet.create({
  band: { padding: space.m, borderRadius: radius.l, backgroundColor: '#ffd968' },
  banner: { flexDirection: 'row', alignItems: 'center', paddingLeft: space.s },
  title: { flex: 1 },
  picture: { width: 159, minWidth: 0, height: 90, flexShrink: 1 },
  totals: { flexDirection: 'row', gap: space.s },
  total: {
    flex: 1,
    padding: space.s,
    borderRadius: radius.m,
    alignItems: 'center',
    backgroundColor: 'rgba(255,255,255,0.7)',
  },
  number: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
