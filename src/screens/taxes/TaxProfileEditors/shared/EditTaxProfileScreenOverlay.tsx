/*
 * Lays a full-screen layer with a header and a cross over an editor and shows the given children
 * beneath. It keeps no state: the parent holds isOpen and has to change it in onClose, which the
 * cross and the Overlay both call.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { TAX_PROFILE_NAV_TITLE } from '@/taxProfile/editorTexts';

type Props = { isOpen: boolean; onClose: () => void; children: ReactNode };

/** Slides a question over the editor; its cross and the back button close it without an answer. */
export const EditTaxProfileScreenOverlay = ({ isOpen, onClose, children }: Props) => {
  // The content starts below the status bar or notch, while the backdrop also fills the area
  // behind it.
  const { top } = useSafeAreaInsets();
  return (
    <Overlay
      isOpen={isOpen}
      onClose={onClose}
      animationType="slide"
      hardwareAccelerated
      backdropColor={themeColor.defaultBGColor}
    >
      <View style={[StyleSheet.absoluteFill, { top }]}>
        <View style={overlayStyles.header}>
          <Touchable
            accessibilityLabel="Close"
            hitSlop={12}
            onPress={onClose}
            style={overlayStyles.close}
          >
            <Icon type={Icon.TYPE.WRONG} color={themeColor.white} />
          </Touchable>
          <Text fontWeight="SemiBold" center>
            {TAX_PROFILE_NAV_TITLE}
          </Text>
        </View>
        <View style={overlayStyles.children}>{children}</View>
      </View>
    </Overlay>
  );
};

/**
 * The cross is placed absolutely, so it takes no width and the title stays centred on the whole
 * header. Its zIndex keeps it above the title, which is drawn later and would otherwise lie over
 * it.
 */
const overlayStyles = StyleSheet.create({
  header: { minHeight: 50, justifyContent: 'center' },
  close: { position: 'absolute', left: 16, zIndex: 1 },
  children: { flex: 1 },
});
