/*
 * Draws one tab for each agreement in a row that scrolls sideways. It keeps no state: a tap only
 * reports its agreement through onChoose, and the mark moves once the parent renders again with a
 * new shown.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space, touch } from '../../ui/theme';
import { type Agreement, agreementTitles } from './agreements';

interface Props {
  app: App;
  agreements: Agreement[];
  shown: Agreement;
  onChoose: (agreement: Agreement) => void;
}
export const AgreementTabs = ({ app, agreements, shown, onChoose }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    accessibilityRole="tablist"
    style={styles.bar}
    contentContainerStyle={styles.tabs}
  >
    {agreements.map((agreement) => {
      // Both the spoken label and the visible word, so the two can't differ.
      const title = say(app, agreementTitles, agreement);
      const isShown = agreement === shown;
      // The name is the key, so an agreement may stand in the list only once.
      return (
        <Tap
          key={agreement}
          label={title}
          accessibilityRole="tab"
          accessibilityState={{ selected: isShown }}
          onPress={() => onChoose(agreement)}
          style={[styles.tab, isShown && styles.shown]}
        >
          <Txt bold={isShown} kind="small" color={isShown ? colors.greenDark : colors.inkSoft}>
            {title}
          </Txt>
        </Tap>
      );
    })}
  </ScrollView>
);

/**
 * A ScrollView would grow into free height, which flexGrow 0 on the bar prevents. On the content
 * flexGrow 1 does the opposite, so that a few tabs are centred across the full width.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: colors.line },
  tabs: { flexGrow: 1, justifyContent: 'center', gap: space.s, padding: space.s },
  tab: {
    minHeight: touch,
    paddingHorizontal: space.l,
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.ground,
  },
  shown: { backgroundColor: colors.greenPale },
});
