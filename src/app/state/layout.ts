/*
 * Builds the first layout values from one reading of the window and what the device says of
 * itself; sizes that need a measured layout start at 0.
 */
import { Dimensions } from 'react-native';
import { device } from '../../platform/device';
import { pictures } from '../../ui/pictures';
import { colors } from '../../ui/theme';

export type Orientation = 'portrait' | 'landscape';
/**
 * Kept in lower case, because the model is lowercased before it is looked up here.
 */
const TALL_PHONES = ['iphone11,8', 'iphone11,4', 'iphone11,6'];

/** Sizes in points, measured whenever the window changes; every screen lays itself out by them. */
export function layoutState() {
  const { width, height } = Dimensions.get('window');
  const { isTablet, os, model, systemVersion } = device;
  // `isOldAndroid` compares numbers, not text: "6.0.1" parses to 6 and is old, while "10" parses
  // to 10 and is not, though as text it would sort before "7".
  return {
    screenWidth: width,
    screenHeight: height,
    safeScreenWidth: 0,
    /** Above 0 once the layout has been measured. */
    safeScreenHeight: 0,
    statusBarHeight: 0,
    safeBottomHeight: 0,
    coreRootBarHeight: 0,
    navBarHeight: os === 'ios' ? 44 : 56,
    orientation: 'portrait' as Orientation,
    newWidth: width,
    newHeight: height,
    lastWidth: 0,
    lastHeight: 0,
    rootViewWidth: width,
    rootViewHeight: height,
    isTablet,
    isOldAndroid: os === 'android' && Number.parseInt(systemVersion, 10) < 7,
    isLongPhone: TALL_PHONES.includes(model.toLowerCase()),
    autoRotateIsOn: true,
    appColor: { navBarBG: colors.white, navBarText: '#000000', bottomBarBG: colors.white },
    themeColor: colors.orange as string,
    appBanner: { short: pictures.bannerShort, long: pictures.bannerLong },
  };
}
