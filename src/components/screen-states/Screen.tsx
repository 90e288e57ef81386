import { Component, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ErrorScreen } from './ErrorScreen';
import { LoadingScreen } from './LoadingScreen';

type ScreenProps = { loading?: boolean; error?: string | false | null };

/** Chooses between loading, failure and content. Subclasses draw the content and may replace the rest. */
export class Screen<Props extends ScreenProps = ScreenProps, State = object> extends Component<Props, State> {
  renderIndicator(): ReactNode {
    return <LoadingScreen size="large" />;
  }

  renderError(): ReactNode {
    return <ErrorScreen errorMessage={this.props.error || undefined} />;
  }

  /** The footer of a list that loads more. */
  renderLoadingMore(): ReactNode {
    return (
      <View style={styles.loadingMore}>
        <ActivityIndicator />
      </View>
    );
  }

  renderScreen(): ReactNode {
    return null;
  }

  override render(): ReactNode {
    if (this.props.loading) return this.renderIndicator();
    if (this.props.error) return this.renderError();
    return this.renderScreen();
  }
}

const styles = StyleSheet.create({
  loadingMore: { height: 70, alignItems: 'center', justifyContent: 'center' },
});
