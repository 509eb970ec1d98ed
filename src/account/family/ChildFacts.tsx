/*
 * Lets the user state a child's sex and birthday through two buttons, each of which opens a sheet.
 * ChildFacts knows only which sheet is open; the facts belong to the caller, who gets just the
 * changed one. The birthday is put together inside its own sheet and goes up when it is complete,
 * so closing halfway changes nothing. Both sheets lay out their choices with Tiles.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { FirstMoment } from '../../ui/FirstMoment';
import { grown } from '../../ui/letters';
import { Sheet, useSheetRoom } from '../../ui/Sheet';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space, touch } from '../../ui/theme';
import { ChoiceButton } from '../form/ChoiceButton';
import { datesAfter, partText } from './birthday';
import { familyTexts } from './texts';

/** Both empty until somebody says. */
export interface Facts {
  sex: string;
  /** As 2021-03-05. */
  birthday: string;
}
/**
 * The order here is the order of the tiles. The empty key is a real choice, by which an answer
 * once given can be taken back.
 */
const SEXES = { M: 'boy', F: 'girl', '': 'notSaid' } as const;
/**
 * Called with an empty sex it also supplies the words for a birthday nobody has given.
 */
const sexName = (app: App, sex: string): string => say(app, familyTexts, SEXES[sex as keyof typeof SEXES]);

interface ChildFactsProps {
  app: App;
  facts: Facts;
  onChange: (changed: Partial<Facts>) => void;
}
/** What there is to say of a child besides the name. */
export function ChildFacts({ app, facts, onChange }: ChildFactsProps) {
  const [asked, setAsked] = useState<keyof Facts>();
  // Closes the sheet whichever fact was chosen, so one tap both answers and leads back.
  const take = (changed: Partial<Facts>) => {
    setAsked(undefined);
    onChange(changed);
  };
  return (
    <View style={styles.row}>
      <ChoiceButton
        icon="child"
        label={say(app, familyTexts, 'sex')}
        value={sexName(app, facts.sex)}
        onPress={() => setAsked('sex')}
      />
      <ChoiceButton
        icon="calendar"
        label={say(app, familyTexts, 'birthday')}
        value={facts.birthday || sexName(app, '')}
        onPress={() => setAsked('birthday')}
      />
      {asked === 'sex' && (
        <Sheet title={say(app, familyTexts, 'sex')} onClose={() => setAsked(undefined)}>
          <Tiles
            all={Object.keys(SEXES)}
            chosen={facts.sex}
            textOf={(sex) => sexName(app, sex)}
            onChoose={(sex) => take({ sex })}
          />
        </Sheet>
      )}
      {asked === 'birthday' && (
        <BirthdaySheet
          app={app}
          onChoose={(birthday) => take({ birthday })}
          onClose={() => setAsked(undefined)}
        />
      )}
    </View>
  );
}

/** So wide are a year or a month, and a day, with the space around them. */
const [YEAR, DAY] = [66, 44];

interface BirthdayProps {
  app: App;
  onChoose: (birthday: string) => void;
  onClose: () => void;
}
/** The year, the month and the day: a tap for each. */
function BirthdaySheet({ app, onChoose, onClose }: BirthdayProps) {
  // The date so far, which grows with each tap: "" to "2021" to "2021-03". At 7 characters it is
  // longer than a year, so the days come six abreast; a tap on "2021-03-05", with 10, is handed up
  // instead of being kept. As the key of Tiles it makes each stage start afresh.
  const [chosen, setChosen] = useState('');
  const title = [say(app, familyTexts, 'birthday'), chosen].join(' ');
  return (
    <Sheet title={title} onClose={onClose}>
      <Tiles
        key={chosen}
        all={datesAfter(chosen)}
        {...(chosen.length > 4 ? { columns: 6, width: DAY } : { columns: 3, width: YEAR })}
        textOf={(date) => partText(date, app.state.language)}
        onChoose={(date) => (date.length === 10 ? onChoose(date) : setChosen(date))}
      />
    </Sheet>
  );
}

interface TilesProps {
  all: readonly string[];
  /** As many side by side at most, and as letters of the device leave room for. */
  columns?: number;
  width?: number;
  chosen?: string;
  textOf: (one: string) => string;
  onChoose: (one: string) => void;
}
function Tiles({ all, columns = 1, width = 1, chosen, textOf, onChoose }: TilesProps) {
  // With room for 250 and a grown width of 66, three fit and each takes a third. Should large
  // letters bring the width to 132, only one fits and takes the whole row.
  const abreast = Math.min(columns, Math.floor(useSheetRoom() / grown(width)));
  return (
    <View style={styles.tiles}>
      {all.map((one) => (
        <View key={one} style={[styles.place, { width: `${100 / abreast}%` }]}>
          <Tap
            label={textOf(one)}
            accessibilityState={{ selected: one === chosen }}
            onPress={() => onChoose(one)}
            style={[styles.tile, one === chosen && styles.chosen]}
          >
            <Txt bold center lines={1} color={one === chosen ? colors.white : colors.ink}>
              {textOf(one)}
            </Txt>
          </Tap>
        </View>
      ))}
      <FirstMoment />
    </View>
  );
}

/**
 * The space between tiles is padding inside each place, because the places already fill the row to
 * 100%. A gap would come on top and push the last one into the next row.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  place: { padding: 2 },
  tile: {
    minHeight: touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    backgroundColor: colors.greenPale,
  },
  chosen: { backgroundColor: colors.greenDark },
});
