import { Component, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

/**
 * Around an error page: one that fails itself would leave the app empty, or be drawn again for ever.
 * Uses nothing that could be the reason.
 */
export class LastResort extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.page}>
        <Text style={styles.text}>
          Something went wrong. Please close Velmor and open it again.
        </Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 32, backgroundColor: '#000000' },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: '#FFFFFF' },
});
