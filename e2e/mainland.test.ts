/*
 * Runs the Chinese version from registration to a new sign-in, with a phone number in place of a
 * mail address. On the way the mother adds a child, gives it a photo, switches to her own account
 * and changes her password. The steps build on each other: the child's photo is looked for from
 * the parent's account, and the last sign-in uses the password set just before.
 */
import path from 'node:path';
import { openApp } from './browser';

const photo = path.resolve('cloud/media/photos/my-family.jpg');
const NUMBER = '13811112222';

test('a mother in mainland China registers by phone, and runs her family from there', async () => {
  const app = await openApp({ language: 'cn', clock: true });
  const { page, cloud } = app;
  const press = (name: string | RegExp) => app.tap(page.getByRole('button', { name, exact: true }));
  const goOn = async (name = '继续') => {
    await press(name);
    await app.settle();
  };
  const write = async (hint: RegExp, text: string) =>
    (await app.see(page.getByRole('textbox', { name: hint }))).fill(text);
  const openFamily = async () => {
    await page.evaluate(() => globalThis.plumgrove._drawer?.open());
    await app.tap(page.getByRole('menuitem', { name: '帐号管理' }));
    await app.arriveAt('AccountList');
  };

  await app.tap('访客注册');
  await app.tap(page.getByRole('checkbox', { name: /本人已细阅及同意/ }));
  await goOn();
  // Written with spaces here and without them at the sign-in below, so both forms have to lead to
  // the same account.
  await write(/^注册电邮/, '138 1111 2222');
  await write(/^请自订密码/, 'Plum1234');
  await write(/^家长姓名/, 'An');
  await app.tap(page.getByRole('checkbox', { name: /18/ }));
  for (const digit of '1985') await press(digit);
  await app.see(page.getByRole('checkbox', { name: /18/, checked: true }));
  await goOn();
  await write(/^输入验证码/, '123456');
  await goOn();
  await press('新增子女');
  await write(/^姓名/, 'Dou');
  await goOn();
  await goOn('完成');
  await press('Dou');
  await app.arriveAt('KidHome');

  await openFamily();
  await press('更换头像');
  const chooser = page.waitForEvent('filechooser');
  await press('从图库选取');
  await (await chooser).setFiles(photo);
  await app.arriveAt('ImageCropper');
  await press('完成');
  await press('是');
  const dou = cloud.world.people.find(({ firstName }) => firstName === 'Dou');
  // A child just added has no picture yet, so any value will do and none from before has to be
  // remembered.
  await app.until(async () => Boolean(dou?.picture), 'the photo');

  await press('An');
  await app.arriveAt('ParentsHome');
  await openFamily();
  await app.see(page.locator(`img[src*="${dou?.picture}"]`));
  await press('更改密码');
  await write(/^旧密码/, 'Plum1234');
  await write(/^新密码/, 'Grove5678');
  await goOn();
  await press('我知道了');
  // Changing the password ends at the sign-in screen, so the new one is put to use at once.
  await app.arriveAt('LoginMain');
  await write(/^ZOA/, NUMBER);
  await write(/^密码/, 'Grove5678');
  await press('登录');
  await app.arriveAt('ParentsHome');
});
