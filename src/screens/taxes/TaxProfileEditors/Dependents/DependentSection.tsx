/*
 * Draws one dependent as a bordered card with a header that stays visible and a body that folds.
 * It holds no state: the parent says whether the card is open and reacts to presses on the header
 * and on Delete. The props go whole to the two style helpers, which is how the highlight and error
 * flags reach the card and its title.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getInputFieldContainerStyle, getInputFieldTitleStyle } from '@/taxProfile/fieldStyles';
import { Collapsible } from './Collapsible';

type Props = {
  title: string;
  firstName: string;
  isOpen: boolean;
  /** Something in the folded form keeps the person from saving. */
  isHighlighted: boolean;
  /**
   * Not read by name in this component; it travels to the style helpers inside the props.
   */
  isError: boolean;
  onPressHeader: () => void;
  /** Only where a dependent may be deleted. */
  onDelete?: () => void;
  children: ReactNode;
};

/**
 * A non-breaking space stands in for an empty first name, so the second line of the header keeps
 * its height and the card does not jump when the first letter is typed.
 */
const BLANK_LINE = '\u00a0';

export const DependentSection = (props: Props) => {
  const { title, firstName, isOpen, onPressHeader, onDelete, children } = props;
  return (
    <View style={getInputFieldContainerStyle(styles.section, props)}>
      <Touchable aria-expanded={isOpen} onPress={onPressHeader} style={styles.header}>
        <View style={styles.heading}>
          <Text fontWeight="SemiBold" style={getInputFieldTitleStyle(undefined, props)}>
            {title}
          </Text>
          <Text type="S" color={themeColor.silver} numberOfLines={1}>
            {firstName || BLANK_LINE}
          </Text>
        </View>
        <Icon
          type={isOpen ? Icon.TYPE.CHEVRON_UP : Icon.TYPE.CHEVRON_DOWN}
          color={themeColor.white}
        />
      </Touchable>
      <Collapsible isOpen={isOpen}>
        <View style={styles.form}>
          {children}
          {onDelete ? (
            <Touchable onPress={onDelete} style={styles.delete}>
              <Icon type={Icon.TYPE.DELETE} size={Icon.SIZES.S} color={themeColor.errorRed} />
              <Text fontWeight="SemiBold" color={themeColor.errorRed}>
                Delete
              </Text>
            </Touchable>
          ) : null}
        </View>
      </Collapsible>
    </View>
  );
};

/**
 * The heading takes the width that is left, which keeps the chevron at the edge while a long name
 * is cut to one line.
 */
const styles = StyleSheet.create({
  section: {
    marginBottom: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.black70,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  heading: { flex: 1, gap: 4 },
  form: { paddingHorizontal: 16 },
  delete: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 56,
    borderTopWidth: 1,
    borderColor: themeColor.black70,
  },
});
