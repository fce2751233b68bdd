/** A script package of the update service. */
export interface UpdatePackage {
  appVersion: string;
  label: string;
  /** What is new, for members. */
  description: string;
  downloadUrl: string;
  /** True when it was installed before and didn't start. */
  failedInstall: boolean;
}

export type InstallStep =
  | "checking"
  | "downloading"
  | "waiting"
  | "installing"
  | "upToDate"
  | "ignored"
  | "installed"
  | "failed";

export interface InstallWatcher {
  onStep(step: InstallStep): void;
  /** The package's signature holds: only now may be shown what it says about itself. */
  onSigned(update: UpdatePackage): void;
  onProgress(progress: { receivedBytes: number; totalBytes: number }): void;
}

/** The service that replaces the app's scripts. */
export interface UpdateService {
  /** Asks one server for a package newer than the installed one. Rejects when it doesn't answer. */
  check(server: string): Promise<UpdatePackage | undefined>;
  /** From which server `install` takes the package. */
  setServer(server: string): void;
  /**
   * Downloads, checks the signature, installs, and starts the app anew. It never rejects: it ends
   * in the step "upToDate" or "failed", or with the restart.
   */
  install(watcher: InstallWatcher): Promise<void>;
  /** Tells the service that this start went well, and allows it to restart the app. */
  startedWell(): void;
  /** The installed package; nothing while the scripts of the build itself run. */
  getCurrentPackage(): Promise<UpdatePackage | undefined>;
}
