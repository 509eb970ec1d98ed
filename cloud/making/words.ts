/** The same text as a Hong Kong parent, a mainland parent and an English speaker says it. */
export interface Words {
  zh: string;
  cn: string;
  english: string;
}

export const words = (zh: string, cn: string, english: string): Words => ({ zh, cn, english });
