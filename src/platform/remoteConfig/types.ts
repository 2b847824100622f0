export type RemoteValue = { value: string; source: 'static' | 'default' | 'remote' };

export interface RemoteConfig {
  setDefaults(values: Record<string, string | number>): Promise<void>;
  /** Values younger than this are not fetched again. */
  fetch(cacheSeconds: number): Promise<void>;
  /** True when the fetched values differ from those in force. */
  activate(): Promise<boolean>;
  getValue(key: string): RemoteValue;
}
