/*
 * Shows the home icon as a button of the bar and, on a press, hands the surrounding navigation
 * object to `leaveForHome`.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { View } from 'react-native';
import { Touchable } from '../Buttons';
import { Icon } from '../Icon';
import { leaveForHome } from '../navigation/leaveForHome';
import { themeColor } from '../theme';
import { navButton, navButtonHitSlop } from './navButton';

export const HomeButton = () => {
  // Read straight from the context, this is undefined outside a navigator, where `useNavigation`
  // would throw; the button still shows.
  const navigation = useContext(NavigationContext);
  return (
    <Touchable
      accessibilityLabel="Home"
      hitSlop={navButtonHitSlop}
      onPress={() => {
        if (navigation) leaveForHome(navigation);
      }}
      style={navButton.area}
    >
      <View style={navButton.iconBox}>
        <Icon type={Icon.TYPE.HOME} color={themeColor.white} />
      </View>
    </Touchable>
  );
};
