import { StyleSheet } from 'react-native';

export const navButton = StyleSheet.create({
  iconBox: {
    width: 30,
    height: 30,
    marginLeft: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // The full height of the bar: a browser does not know the enlarged hit area.
  area: {
    minWidth: '10%',
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    // In the corner of the window there is no place for the focus ring outside.
    outlineOffset: -2,
  },
});

export const navButtonHitSlop = 20;
