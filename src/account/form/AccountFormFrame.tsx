import type { ReactNode, Ref } from 'react';
import {
  type ImageRequireSource,
  Keyboard,
  type ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import type { App } from '../../app/App';
import { textOf } from '../../app/pack';
import { Button } from '../../ui/Button';
import { Picture } from '../../ui/Picture';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { ErrorLine } from './ErrorLine';
import { FormCard } from './FormCard';
import { FormScroll } from './FormScroll';
import { LinkText } from './LinkText';
import { Scene } from './Scene';
import { type Step, StepArrows } from './StepArrows';
import { formTexts } from './texts';

export interface AccountFormFrameProps {
  app: App;
  title: string;
  subtitle: string;
  /** Looks over the upper edge. */
  friend: ImageRequireSource;
  step?: Step;
  exceptionText: string;
  canContinue: boolean;
  onContinue: () => void;
  onBack: () => void;
  /** Stands between the two buttons. */
  between?: ReactNode;
  scroll?: Ref<ScrollView>;
  children: ReactNode;
}
/** One question of an account at a time, with a way on and a way back. */
export function AccountFormFrame({
  app,
  title,
  subtitle,
  friend,
  step,
  between,
  ...frame
}: AccountFormFrameProps) {
  const { language, statusBarHeight, navBarHeight } = app.state;
  const goOn = () => {
    frame.onContinue();
    Keyboard.dismiss();
  };
  const isTall = useWindowDimensions().height >= 600;
  return (
    <Scene empty>
      <FormScroll top={statusBarHeight + navBarHeight} scroll={frame.scroll} style={styles.content}>
        {isTall && <Picture source={friend} fit="contain" style={styles.friend} />}
        <FormCard>
          <View style={styles.titles}>
            <Txt bold kind="title" center color={colors.greenDark}>
              {title}
            </Txt>
            <Txt bold center>
              {subtitle}
            </Txt>
          </View>
          {step && <StepArrows {...step} language={language} />}
          {frame.children}
          <ErrorLine text={frame.exceptionText} />
          <Button
            title={textOf(formTexts, language, 'continue')}
            disabled={!frame.canContinue}
            onPress={goOn}
          />
          {between}
          <LinkText title={textOf(formTexts, language, 'back')} onPress={frame.onBack} style={styles.back} />
        </FormCard>
      </FormScroll>
    </Scene>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: space.l },
  // Its feet stand behind the card.
  friend: { width: 128, height: 136, marginBottom: -28 },
  titles: { gap: space.xs },
  back: { alignSelf: 'center' },
});
