/** The practice server as the phone reaches it: `adb reverse tcp:8787 tcp:8787` carries it over. */
export const practiceOrigin = "http://localhost:8787";
