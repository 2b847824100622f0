/*
 * Shows the kit's sections as tabs, one at a time, inside the providers for gestures, safe areas,
 * store, portals and toasts. The address picks the first section and local state follows the tabs
 * from then on; pressing a tab does not change the address.
 */
import { PortalProvider } from '@gorhom/portal';
import { type ComponentType, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Touchable } from '@/kit/Buttons';
import { Ground } from '@/kit/Layers';
import { Text } from '@/kit/Text';
import { ToastBarProvider } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import { hideSplash } from '@/platform/splash';
import { store } from '@/store';
import * as Basics from './sections/Basics';
import * as DecoratedText from './sections/DecoratedText';
import * as FormKit from './sections/FormKit';
import * as Frame from './sections/Frame';
import * as Graphs from './sections/Graphs';
import * as Inputs from './sections/inputs';
import * as Lists from './sections/Lists';

/**
 * The sections are imported as whole modules, so each of them has to export a `title` and a
 * default component to fit this type. Titles also serve as keys of the tabs and must differ.
 */
type Section = { title: string; default: ComponentType };
/**
 * The position is the number used in the address: 0 opens Basics, 2 opens Inputs and 6 opens
 * Graphs. Inserting a section shifts those after it.
 */
const sections: Section[] = [Basics, Frame, Inputs, FormKit, DecoratedText, Lists, Graphs];

/** Every component of the kit with its states; `?section=2` opens one of them. */
export const Root = () => {
  const asked = Number(new URLSearchParams(window.location.search).get('section') ?? 0);
  // A missing parameter gives 0. For "abc" the number is NaN, and for 9 there is no entry, so both
  // fall back to the first section as well.
  const [index, setIndex] = useState(sections[asked] ? asked : 0);
  // The capital letter matters, since JSX takes a lowercase name for a built-in element. The
  // scroll view below is keyed by the index, so changing tabs starts at the top with fresh section
  // state.
  const Shown = sections[index].default;
  useEffect(hideSplash, []);
  return (
    <GestureHandlerRootView style={styles.page}>
      <SafeAreaProvider>
        <Provider store={store}>
          <PortalProvider>
            <ToastBarProvider>
              <Ground>
                <View style={styles.tabs}>
                  {sections.map(({ title }, position) => (
                    <Touchable key={title} onPress={() => setIndex(position)} style={styles.tab}>
                      <Text
                        type="S"
                        color={position === index ? themeColor.velmorGreen : themeColor.silver}
                      >
                        {title}
                      </Text>
                    </Touchable>
                  ))}
                </View>
                <ScrollView key={index} contentContainerStyle={styles.section}>
                  <Shown />
                </ScrollView>
              </Ground>
            </ToastBarProvider>
          </PortalProvider>
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 },
  tab: { padding: 8 },
  section: { padding: 16, paddingBottom: 80 },
});
