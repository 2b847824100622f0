import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';

type Props = {
  isChecked: boolean;
  isRadio?: boolean;
  disableExpansion?: boolean;
  title: string;
  value: string;
  getCollapsableElement: (state: { isExpanded: boolean; isChecked: boolean }) => ReactNode;
  onPress: (value: string) => void;
};

/** An option with more to show, which it does while it is chosen or when asked to. */
export const ExpandableCheckbox = (props: Props) => {
  const { isChecked, isRadio = false, disableExpansion = false, title, value, onPress } = props;
  const [state, setState] = useState({ isExpanded: false, wasChecked: false });
  if (state.wasChecked !== isChecked) {
    setState({ isExpanded: isChecked && !disableExpansion, wasChecked: isChecked });
  }
  const { isExpanded } = state;
  return (
    <View>
      <CheckBoxWithTitle
        checked={isChecked}
        isRadio={isRadio}
        isCheckboxMultiline
        value={value}
        onPress={(_checked, pressed) => onPress(pressed)}
        accessibilityLabel={title.replace('\n', ' ')}
        containerStyle={[styles.card, isChecked && styles.chosen]}
        title={
          <View style={styles.content}>
            <Text fontSize={themefonts.font14} color={themeColor.silver} style={styles.title}>
              {title}
            </Text>
            {props.getCollapsableElement({ isExpanded, isChecked })}
          </View>
        }
      />
      {disableExpansion ? null : (
        // Beside the option and not in it, where a screen reader could not reach it.
        <Touchable
          accessibilityLabel={isExpanded ? 'Show less' : 'Show all accounts'}
          aria-expanded={isExpanded}
          hitSlop={8}
          onPress={() => setState({ isExpanded: !isExpanded, wasChecked: isChecked })}
          style={styles.toggle}
        >
          {isExpanded ? (
            <Icon type={Icon.TYPE.CHEVRON_UP} size={Icon.SIZES.XS} color={themeColor.white} />
          ) : (
            <assetIndex.DownArrowWhite width={20} height={20} />
          )}
        </Touchable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderColor: themeColor.black70, padding: 14 },
  chosen: { borderColor: themeColor.velmorGreen },
  content: { flex: 1, marginLeft: 10 },
  title: { paddingRight: 36, lineHeight: 21 },
  toggle: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
