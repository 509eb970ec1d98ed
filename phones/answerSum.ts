import type { Phone } from './Phone';

/** Shows the app that a grown-up is there. */
export async function answerSum(phone: Phone): Promise<void> {
  await phone.see('Parental Identification');
  const words = [...phone.views.all()].map(({ props }) => String(props.text ?? '')).join(' ');
  const [, one, other] = /([4-9]) x ([4-9])/.exec(words) ?? [];
  for (const digit of `${Number(one) * Number(other)}`) await phone.tap(digit);
}
