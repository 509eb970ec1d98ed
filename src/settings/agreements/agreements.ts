import type { Region } from '../../api/records';
import { pack } from '../../app/pack';
import type { AppState } from '../../app/state';

/** Every agreement by name. */
export const agreementTitles = pack({
  termsconditions: ['ZOA服務條款', 'ZOA服务条款', 'ZOA terms'],
  ht_termsconditions: ['Hearth Tidings服務條款', 'Hearth Tidings服务条款', 'Hearth Tidings terms'],
  message: ['接收資訊', '接收资讯', 'News'],
  privacy: ['私隱政策', '隐私政策', 'Privacy'],
  disclaimer: ['免責聲明', '免责声明', 'Disclaimer'],
  attentions: ['注意事項', '注意事项', 'Good to know'],
});
export type Agreement = keyof typeof agreementTitles;

/** What a parent accepts, in turn; the last of them is a question where it is about messages. */
export const agreementsToAccept = (region: Region): Agreement[] =>
  region === 'cn' ? ['termsconditions'] : ['termsconditions', 'ht_termsconditions', 'message'];

/** What can be read at any time. */
export const agreementsToRead = (region: Region): Agreement[] => [
  ...agreementsToAccept(region),
  'privacy',
  'disclaimer',
];

export const agreementAddress = (
  { http, informationHost, language }: Pick<AppState, 'http' | 'informationHost' | 'language'>,
  agreement: Agreement,
): string => `${http}${informationHost}/agreement/plumgrove_${agreement}_${language}.html`;
