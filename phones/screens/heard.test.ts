import { Phone } from '../Phone';
import { unheardOn, windowOn } from '../unheard';
import { nameOf, type View } from '../view';
import { openDialogs, openScreens, PEOPLE, type Whose } from './opened';
import { panels, screens } from './screens';

/** With their eyes closed. */
describe.each(['android', 'ios'] as const)('whoever has a phone on %s read aloud finds their way', (os) => {
  async function begin(as?: string) {
    const phone = new Phone({ os, as, language: 'english', hasGrownUp: true, hasReader: true });
    await phone.started();
    await phone.pass(3000);
    const { said, views, app } = phone;
    const { currentScreen } = app.state;
    const [home] = said;
    const faults: string[] = [];
    const look = (isScreen: boolean) => async (opened: string) => {
      await phone.pass(1000);
      const names = said.splice(0).filter((name) => name !== home || opened === currentScreen);
      // A child's way home leads past a question.
      const isThere = ({ tag }: View) => views.inPlace.some(({ view }) => view.tag === tag);
      const led = views.heard
        .splice(0)
        .map(({ view }) => view)
        .filter(isThere);
      // Some ask first.
      const isOpen = !isScreen || opened.startsWith(app.state.currentScreen);
      const isNamed = isScreen === Boolean(windowOn(phone)) || names.length + led.length > 0;
      const found = [
        ...(isNamed || !isOpen ? [] : ['it has no name']),
        ...led
          .filter(({ props }) => props.accessibilityRole !== 'header')
          .map((view) => `it begins with "${nameOf(view)}"`),
        ...unheardOn(phone),
      ];
      faults.push(...found.map((fault) => `${opened}: ${fault}`));
    };
    return { phone, look, faults };
  }

  test.each(Object.entries(PEOPLE))('on the screens of %s', async (whose, as) => {
    const { phone, look, faults } = await begin(as);
    for (const all of [screens, panels]) await openScreens(phone, all[whose as Whose] ?? {}, look(true));
    expect(faults).toEqual([]);
  });
  test('in dialogs', async () => {
    const { phone, look, faults } = await begin(PEOPLE.parents);
    await openDialogs(phone, look(false));
    expect(faults).toEqual([]);
  });
});
