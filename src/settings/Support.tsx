/*
 * Shows the ways to reach support: a card for the hotline and one for mail, with the service hours
 * below. Each card has two separate actions, the large area that calls or opens the form, and a
 * button that copies the number or address. The contacts are picked from the app's state by region
 * and the hours by language, so the page follows both when it is drawn.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { App } from '../app/App';
import { Screen, type ScreenProps } from '../app/Screen';
import { say } from '../app/talk';
import type { IconName } from '../ui/Icon';
import { IconTile } from '../ui/IconTile';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { RoundButton } from '../ui/RoundButton';
import { useFewLetters } from '../ui/shape';
import { Tap } from '../ui/Tap';
import { Txt } from '../ui/Txt';
import { colors, radius, shadow, space } from '../ui/theme';
import { callHotline, copyContact } from './support/contact';
import type { SupportType } from './support/topics';
import { type SettingText, settingTexts } from './texts';

/**
 * Optional: this screen makes no use of it and only passes it on to the form.
 */
interface Params {
  supportType?: SupportType;
}
declare module '../app/navigation' {
  interface RouteParams {
    Support: Params;
  }
}

/** How to reach the people who help, in the family's region. */
export class Support extends Screen<Params> {
  /**
   * Static, so it has no `this` and takes the app from the props that it is given.
   */
  static navigationOptions = ({ app }: ScreenProps) => ({ title: say(app, settingTexts, 'support') });

  /**
   * Opens the form inside the app; the mail address on the card is there to be read and copied.
   */
  private write = () => this.navigation.navigate('SupportForm', { supportType: this.params.supportType });

  render() {
    const { app } = this;
    // Region and language are chosen apart from each other: a family reading English sees its own
    // region's number and address, with the hours in English.
    const { hotline, supportEmail, serviceHours, region, language } = app.state;
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Picture source={pictures.bearHappy} fit="contain" style={styles.bear} />
        <View style={styles.ways}>
          <Way
            app={app}
            icon="phone"
            color={colors.green}
            title="call"
            contact={hotline[region]}
            onPress={() => void callHotline(app)}
          />
          <Way
            app={app}
            icon="mail"
            color={colors.blue}
            title="write"
            contact={supportEmail[region]}
            onPress={this.write}
          />
          <Txt center color={colors.inkSoft}>
            {serviceHours[language]}
          </Txt>
        </View>
      </ScrollView>
    );
  }
}

/**
 * `title` is a key of the setting texts and not the words themselves; `Way` looks them up.
 */
interface WayProps {
  app: App;
  icon: IconName;
  color: string;
  title: SettingText;
  /** A number or an address. */
  contact: string;
  onPress: () => void;
}
/**
 * The copy button stands beside the `Tap` and not inside it, so copying does not also call or open
 * the form. The invisible break after the "@" goes only into the text on show: label and copy take
 * `contact` as it is, or a copied address would carry the extra character. A number has no "@" and
 * stays unchanged.
 */
function Way({ app, icon, color, title, contact, onPress }: WayProps) {
  // Spoken together with the contact in both labels, so that the two cards can be told apart by
  // ear.
  const text = say(app, settingTexts, title);
  // Where few letters fit in a line, the icon shrinks from 68 to 44 and the gaps get smaller,
  // which leaves the width to the contact.
  const isClose = useFewLetters();
  return (
    <View style={styles.contact}>
      <Tap label={`${text}: ${contact}`} onPress={onPress} style={[styles.way, isClose && styles.close]}>
        <IconTile icon={icon} color={color} size={isClose ? 44 : 68} />
        <View style={styles.words}>
          <Txt bold kind="large">
            {text}
          </Txt>
          {/* A mail address may go on in the next line behind its sign. */}
          <Txt color={colors.inkSoft}>{contact.replace('@', '@\u200b')}</Txt>
        </View>
      </Tap>
      <RoundButton
        icon="copy"
        label={`${say(app, settingTexts, 'copy')}: ${contact}`}
        color={colors.inkSoft}
        onPress={() => void copyContact(app, contact)}
      />
    </View>
  );
}

/**
 * Bear and cards share a line only if 170 and 280 fit with the gap and padding, so from somewhat
 * above 450. A phone 390 wide wraps the cards below the bear, where they grow to 420 at most.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  content: {
    flexGrow: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    gap: space.xl,
    padding: space.l,
  },
  bear: { width: 170, height: 184 },
  // Beside the bear on the smallest phones held across, too.
  ways: { flexGrow: 1, flexBasis: 280, maxWidth: 420, gap: space.l },
  contact: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: space.s,
    borderRadius: radius.l,
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  way: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.l, padding: space.l },
  close: { gap: space.s, paddingHorizontal: space.s },
  words: { flex: 1 },
});
