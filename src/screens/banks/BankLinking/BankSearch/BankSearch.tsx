/*
 * Chooses between loader, error screen and bank list by the load status of the list. One call of
 * useBankSearch supplies the state for all three, so search text and overlay outlive a switch
 * between them. In the list, a pressed row leads to openPlaidWithToken, while the footer button
 * goes to Plaid with no bank chosen.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { scrollsToEdges, VelmorScreen } from '@/kit/VelmorScreen';
import { ListItem } from './BankRow';
import { BankSearchHeader } from './BankSearchHeader';
import { BottomContent } from './BottomContent';
import { ErrorScreen } from './ErrorScreen';
import { LoaderScreen } from './LoaderScreen';
import { HEADER_MAX_HEIGHT } from './layout';
import { type BankSearchState, useBankSearch } from './useBankSearch';

/**
 * The header comes after the list in the tree so that it is drawn on top of it. With
 * keyboardShouldPersistTaps set to 'handled', a press on a row counts at once even while the
 * keyboard is open.
 */
const BankList = (props: BankSearchState) => (
  <VelmorScreen
    screen="BankSearch"
    withoutLogo
    withBack
    onBackPress={props.onBackPress}
    middleTitle="Find your bank"
    middleTitleOpacity={props.titleOpacity}
    overlayProps={props.overlay}
    runsToLowerEdge
  >
    <Animated.FlatList
      ref={props.listRef}
      data={props.filteredList}
      keyExtractor={({ plaid_customization_name }) => plaid_customization_name}
      renderItem={({ item }) => (
        <ListItem
          bank={item}
          onPress={({ plaid_customization_name, display_name }) =>
            props.openPlaidWithToken(plaid_customization_name, display_name)
          }
        />
      )}
      ListFooterComponent={
        <BottomContent
          isSearching={props.searchText !== ''}
          openPlaidNormally={props.openPlaidNormally}
        />
      }
      onScroll={props.handleScroll}
      scrollEventThrottle={16}
      onScrollBeginDrag={props.handleOnScrollBeginDrag}
      onLayout={props.onLayout}
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={scrollsToEdges}
      contentContainerStyle={[styles.list, { paddingBottom: props.extraBottomPadding }]}
    />
    <BankSearchHeader {...props} />
  </VelmorScreen>
);

/** Banks to start the link with, so that it need not ask for one. */
export const BankSearch = () => {
  const state = useBankSearch();
  if (state.status === REDUX_STATUS.FAILED) return <ErrorScreen {...state} />;
  if (state.status === REDUX_STATUS.SUCCEEDED) return <BankList {...state} />;
  // Every status other than failed or succeeded ends here, including the one before loading has
  // begun.
  return <LoaderScreen onBackPress={state.onBackPress} />;
};

/**
 * The header is positioned absolutely and takes no room, so this padding starts the first row
 * right below it.
 */
const styles = StyleSheet.create({ list: { paddingTop: HEADER_MAX_HEIGHT } });
