/*
 * Draws the row above a transaction list: an optional back button, the title and whatever the
 * caller puts at the right. A title that is a React element is drawn as it comes, while any other
 * gets the heading style and the year behind it.
 */
import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/kit/NavBar';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';

type Props = {
  /** A finished element stands without the year. */
  title: ReactNode;
  /**
   * Required even with a finished element as title, where it is not shown.
   */
  year: number;
  withBack?: boolean;
  /** At the right. */
  children?: ReactNode;
};

export const ListHeader = ({ title, year, withBack, children }: Props) => (
  <View style={[headerStyles.header, withBack && headerStyles.withBack]}>
    {withBack ? <BackButton /> : null}
    <View style={headerStyles.title}>
      {isValidElement(title) ? (
        title
      ) : (
        <Text type="H6" fontWeight="SemiBold" numberOfLines={1} accessibilityRole="header">
          {title}{' '}
          <Text type="S" color={themeColor.silver}>
            ({year})
          </Text>
        </Text>
      )}
    </View>
    {children}
  </View>
);

const headerStyles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  // The button brings the side margin with it.
  withBack: { marginLeft: -MARGIN_SIDE },
  title: { flex: 1 },
});
