export type UpdatePackage = { id: string };

export type AvailableUpdate = {
  id: string;
  isMandatory: boolean;
  /** It was installed before and the app did not start with it. */
  failedInstall: boolean;
  download(): Promise<UpdatePackage>;
};

/** Updates of the app's own code. A package whose signature does not fit the build's key fails to download. */
export type OverTheAir = {
  /** Tells the service that the running code started properly, so that it isn't rolled back. */
  confirmRunning(): Promise<void>;
  check(deploymentKey: string): Promise<AvailableUpdate | null>;
  pending(): Promise<UpdatePackage | null>;
  install(update: UpdatePackage, when: 'now' | 'nextStart'): Promise<void>;
};
