/*
 * Draws one entry of the coin history: a face or a symbol, the words about it, and the amount.
 * Whether add_coin is null decides the symbol, its colour and the colour of the amount. The row
 * keeps no state and asks for nothing; all it shows comes from the record and the optional member.
 */
import { StyleSheet, View } from 'react-native';
import type { CoinHistoryRecord, FamilyMemberRecord } from '../../api/records';
import { MemberFace } from '../../app/members/MemberFace';
import { Icon } from '../../ui/Icon';
import { IconTile } from '../../ui/IconTile';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';

/** With the space around it. */
export const ROW_HEIGHT = 104;

interface Props {
  record: CoinHistoryRecord;
  /** Whose coins they are, where several members show. */
  member?: FamilyMemberRecord;
}
/** Coins gained or spent, and what for. */
export function CoinRow({ record, member }: Props) {
  const { cat_name, title, create_time, add_coin, sub_coin } = record;
  // Only null means that nothing was gained; an add_coin of 0 still counts as a gain.
  const isGain = add_coin !== null;
  // A side that is null becomes false and is filtered out. Spending 5 gives "-5", gaining 20 gives
  // "+20", and a record with both gives "-5 +20", in the colours of a gain.
  const amount = [sub_coin !== null && `-${sub_coin}`, isGain && `+${add_coin}`].filter(Boolean).join(' ');
  // The outer view is accessible, so a screen reader takes the row as one thing instead of
  // stopping at each text.
  return (
    <View accessible style={styles.row}>
      {member ? (
        <MemberFace member={member} size={48} />
      ) : (
        <IconTile icon={isGain ? 'star' : 'gift'} color={isGain ? colors.orange : colors.plum} size={48} />
      )}
      <View style={styles.words}>
        <Txt kind="tiny" lines={2} color={colors.inkSoft}>
          {cat_name}
        </Txt>
        <Txt bold kind="small" lines={4}>
          {title}
        </Txt>
        <View style={styles.time}>
          <Icon name="clock" size={14} color={colors.inkFaint} />
          <Txt kind="tiny" color={colors.inkSoft} style={styles.moment}>
            {create_time}
          </Txt>
        </View>
      </View>
      <Txt bold kind="title" color={isGain ? colors.greenDark : colors.redDark}>
        {amount}
      </Txt>
      <Icon name="coin" size={24} color={colors.orange} />
    </View>
  );
}

/**
 * The margin of 5 lies above and below the card, so 94 of the row's 104 are left for the card
 * itself. Whoever changes the margin or lets the words have more lines must look at ROW_HEIGHT as
 * well.
 */
const styles = StyleSheet.create({
  row: {
    flex: 1,
    paddingVertical: space.s,
    margin: 5,
    paddingHorizontal: space.m,
    borderRadius: radius.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  words: { flex: 1, gap: 2 },
  moment: { flexShrink: 1 },
  time: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
