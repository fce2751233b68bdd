import { Component, type ReactNode } from "react";

interface Props {
  children: ReactNode;
  onError(error: unknown): void;
}

/** Catches what fails while a screen draws. The root then shows its error page in place of all. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: unknown) {
    this.props.onError(error);
  }

  override render() {
    return this.state.failed ? null : this.props.children;
  }
}
