import { Component, type ReactNode } from "react";

interface Props {
  children: ReactNode;
  onError(error: unknown): void;
}

/**
 * Catches what fails while a screen draws, or while it is taken down. It stands around the error
 * page too, which the root then puts in place of all: with nothing around it, an error that comes
 * while the page takes over would leave the window blank.
 */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: unknown) {
    this.props.onError(error);
    this.setState({ failed: false });
  }

  override render() {
    return this.state.failed ? null : this.props.children;
  }
}
