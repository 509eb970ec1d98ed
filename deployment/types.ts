export type Region = 'hk' | 'mo' | 'cn' | 'my' | 'tw';
export type Language = 'zh' | 'cn' | 'english';
export type Service = 'user' | 'resource' | 'article' | 'album';
type ByRegion<T> = Record<Region, T>;
type ByLanguage<T> = Record<Language, T>;

/** All that differs between one installation of the cloud and another. Hosts may end in a path, never in "/". */
export interface Deployment {
  /** By what name phones and their stores know the app. */
  appId: string;
  /** The file for Android from Google's Firebase console, beside this one. Without it no push messages come there. */
  googleServicesFile?: string;
  /** Written before every host. Only a cloud on this machine may do without encryption. */
  http: 'https://' | 'http://';
  baseUrl: ByRegion<Record<Service, string>>;
  /** The older web platform, which still signs users in to its own pages. */
  oldBaseUrl: ByRegion<string>;
  /** Each region's own host of the weekday mini-games. */
  weekdayHosts: ByRegion<string>;
  appKey: ByRegion<string>;
  appSecret: ByRegion<string>;
  tokenLogin: { action: string; offset: number; constant: string };
  logHost: string;
  /** Hosts whose links open courses and resources inside the app. */
  webHosts: { live: string; preproduction: string; taiwan: string; mainland: string };
  /** Where families read about the product. */
  productSites: ByRegion<string>;
  /** How addresses of resources begin on the product's sites, so that lessons open them inside the app. */
  resourceLinkPrefixes: string[];
  legacyWebHosts: { preproduction: string; hk: string; mo: string; companionTaiwan: string };
  /** Agreements, release notes and other pages for families. */
  informationHost: string;
  awardHost: string;
  /** The challenge station: for families, and for whoever tries what is to come. */
  stationHosts: { live: string; staging: string };
  /** Store under which this app and the companion parents' app find each other's sign-in. */
  companionGroup: string;
  stores: {
    ios: ByRegion<string>;
    android: string;
    iosTaiwan: string;
    androidTaiwan: string;
    companionIos: ByRegion<string>;
    companionAndroid: string;
  };
  /** The app in which live lessons meet, and where those get it who don't have it yet. */
  meetingHost: string;
  meetingStores: { ios: string; android: string };
  healthAdvice: ByLanguage<string>;
  hotline: ByRegion<string>;
  /** When the hotline is answered. */
  serviceHours: ByLanguage<string>;
  supportEmail: ByRegion<string>;
  /** Marks the placeholder addresses of teacher accounts. */
  staffEmailMarker: string;
}
