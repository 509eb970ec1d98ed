/*
 * Lets somebody narrow the works by grade, class or a searched word. The chosen grade and class
 * live in the parent's `filter` and change through `onFilter` at once. The searched word is kept
 * here while it is typed and handed over when `useWriting` calls `end`. On a narrow screen the two
 * choices make way for the search field during writing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SchoolClassRecord } from '../../api/records';
import type { WorkFilter } from '../../api/showcase';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { useWriting } from '../../app/useWriting';
import { Choice } from '../../courses/Choice';
import { Field } from '../../ui/Field';
import { Icon } from '../../ui/Icon';
import { grown } from '../../ui/letters';
import { colors, radius, space, touch } from '../../ui/theme';
import { classOptions, gradeOptions } from './classes';
import { type ShowcaseText, showcaseTexts } from './texts';

interface Props {
  app: App;
  classes: SchoolClassRecord[];
  filter: WorkFilter;
  /**
   * Gets just the fields that change, so the parent has to merge them into the filter it holds.
   */
  onFilter: (filter: Partial<WorkFilter>) => void;
}
/** Whose works to see: of a grade, of a class, or by a word. */
export function FilterBar({ app, classes, filter, onFilter }: Props) {
  // `filter.search` is the starting value; after that the field follows what is typed.
  const [search, setSearch] = useState(filter.search);
  // Trims the field as well as the filter, so that both agree: " cat " becomes "cat" in either
  // place. Spaces alone become an empty search.
  const end = () => {
    setSearch(search.trim());
    onFilter({ search: search.trim() });
  };
  const { isWriting, events } = useWriting(app, undefined, end);
  const word = (key: ShowcaseText) => say(app, showcaseTexts, key);
  // An empty string stands for all grades or all classes, as in the first option of each choice.
  // The ids go through `String` below, to be compared with option values as text.
  const { grade_id, class_id } = filter;
  const { region } = app.state;
  // A phone has room for one thing at a time.
  const hasChoices = !isWriting || app.state.screenWidth >= 600;
  return (
    <View style={styles.bar}>
      {hasChoices && (
        <>
          <Choice
            app={app}
            options={[{ value: '', text: word('allGrades') }, ...gradeOptions(classes, region)]}
            chosen={String(grade_id)}
            // Another grade has other classes.
            onChoose={(value) => onFilter({ grade_id: value, class_id: '' })}
          />
          <Choice
            app={app}
            options={[{ value: '', text: word('allClasses') }, ...classOptions(classes, grade_id, region)]}
            chosen={String(class_id)}
            onChoose={(value) => onFilter({ class_id: value })}
          />
        </>
      )}
      <View style={[styles.search, { flexBasis: grown(190) }, isWriting && styles.active]}>
        <Icon name="search" size={18} color={colors.inkFaint} />
        <Field
          accessibilityLabel={word('searchLong')}
          placeholder={word(isWriting ? 'searchLong' : 'searchShort')}
          placeholderTextColor={colors.inkFaint}
          returnKeyType="search"
          clearButtonMode="always"
          autoCapitalize="none"
          autoCorrect={false}
          value={search}
          onChangeText={setSearch}
          style={styles.input}
          {...events}
        />
      </View>
    </View>
  );
}

/**
 * The search field grows to 420 at most and may wrap to a line of its own. Its border is 2 wide in
 * both states and changes just its colour, so nothing shifts when writing begins. `minWidth: 0`
 * lets the input become narrower than its content.
 */
const styles = StyleSheet.create({
  bar: {
    paddingVertical: space.s,
    paddingHorizontal: space.m,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
  },
  search: {
    flexGrow: 1,
    flexShrink: 1,
    maxWidth: 420,
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    borderWidth: 2,
    borderColor: colors.line,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    backgroundColor: colors.white,
  },
  active: { borderColor: colors.orange },
  input: {
    flex: 1,
    minWidth: 0,
    height: touch,
    padding: 0,
  },
});
