import { ScrollView, StyleSheet, View } from 'react-native';
import { Screen, type ScreenProps } from '../app/Screen';
import { say } from '../app/talk';
import type { IconName } from '../ui/Icon';
import { IconTile } from '../ui/IconTile';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { RoundButton } from '../ui/RoundButton';
import { Tap } from '../ui/Tap';
import { Txt } from '../ui/Txt';
import { colors, radius, shadow, space } from '../ui/theme';
import { callHotline, copyContact } from './support/contact';
import type { SupportType } from './support/topics';
import { type SettingText, settingTexts } from './texts';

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
  static navigationOptions = ({ app }: ScreenProps) => ({ title: say(app, settingTexts, 'support') });

  private write = () => this.navigation.navigate('SupportForm', { supportType: this.params.supportType });

  private contact(icon: IconName, color: string, title: SettingText, contact: string, onPress: () => void) {
    const { app } = this;
    const text = say(app, settingTexts, title);
    return (
      <View style={styles.contact}>
        <Tap label={`${text}: ${contact}`} onPress={onPress} style={styles.way}>
          <IconTile icon={icon} color={color} size={68} />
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
  render() {
    const { app } = this;
    const { hotline, supportEmail, serviceHours, region, language } = app.state;
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Picture source={pictures.bearHappy} fit="contain" style={styles.bear} />
        <View style={styles.ways}>
          {this.contact('phone', colors.green, 'call', hotline[region], () => void callHotline(app))}
          {this.contact('mail', colors.blue, 'write', supportEmail[region], this.write)}
          <Txt center color={colors.inkSoft}>
            {serviceHours[language]}
          </Txt>
        </View>
      </ScrollView>
    );
  }
}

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
  ways: { width: '100%', maxWidth: 420, gap: space.l },
  contact: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: space.s,
    borderRadius: radius.l,
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  way: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.l, padding: space.l },
  words: { flex: 1 },
});
