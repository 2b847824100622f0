/*
 * Draws a caption with an optional info button beside it, and nothing at all when the label is
 * missing or empty, even if info is given.
 */
import { View } from 'react-native';
import { commonStyles, type Size } from '../styles/commonStyles';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { InfoIcon } from './InfoIcon';

export type LabelProps = { label?: string; info?: string; size?: Size };

/**
 * The label also goes to InfoIcon, whose button is then announced as "About Income" for the label
 * "Income".
 */
export const Label = ({ label, info, size = 'M' }: LabelProps) =>
  label ? (
    <View style={[commonStyles.row, { alignItems: 'center', marginBottom: size === 'S' ? 0 : 8 }]}>
      <Text type="BASE" color={themeColor.silver} style={commonStyles.shrink}>
        {label}
      </Text>
      {info ? (
        <View style={commonStyles.ml4}>
          <InfoIcon info={info} about={label} />
        </View>
      ) : null}
    </View>
  ) : null;
