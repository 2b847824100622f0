/*
 * Stacks its children under an optional heading, with a uniform gap between them. The info button
 * belongs to the heading, so it is left out when there is neither label nor description.
 */
import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { commonStyles, type Size } from '../styles/commonStyles';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { InfoIcon } from './InfoIcon';

export type SectionProps = {
  label?: string;
  info?: string;
  description?: string;
  size?: Size;
  children?: ReactNode;
};

export const Section = ({ label, info, description, size, children }: SectionProps) => {
  const isSmall = size === 'S';
  // Used both below the heading and between children; the space after the whole section stays 28
  // in either size.
  const gap = isSmall ? 16 : 28;
  // Children.count and Children.map both give a null child a slot, so index and slots agree. Of
  // three children, indexes 0 and 1 get the gap and index 2 gets none. A fragment is one slot,
  // with no gaps inside it.
  const slots = Children.count(children);
  return (
    <View>
      {label || description ? (
        <View style={{ marginBottom: gap }}>
          <View style={[commonStyles.row, { alignItems: 'center' }]}>
            <Text
              type="L"
              fontWeight="SemiBold"
              accessibilityRole="header"
              level={2}
              style={commonStyles.shrink}
            >
              {label}
            </Text>
            {info ? (
              <View style={{ marginLeft: isSmall ? 0 : 4 }}>
                <InfoIcon info={info} about={label} />
              </View>
            ) : null}
          </View>
          {description ? (
            <Text type="BASE" color={themeColor.silver} style={{ marginTop: isSmall ? 0 : 4 }}>
              {description}
            </Text>
          ) : null}
        </View>
      ) : null}
      <View style={{ marginBottom: 28 }}>
        {Children.map(children, (child, index) => (
          <View style={{ marginBottom: index < slots - 1 ? gap : 0 }}>{child}</View>
        ))}
      </View>
    </View>
  );
};
