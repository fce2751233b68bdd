/*
 * Shows an activity's text as a web page, with an apply button below it while applications are
 * taken and a sheet for writing one. Two kinds of activity share the page: an offer is opened by
 * its route parameters, the other kind by its limit, its times and the member's counts, checked
 * against a running clock. Sending announces the application to other screens and then reloads the
 * counts, which also tell whether a request without an answer has arrived.
 */
import { useState } from "react";
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from "react-native";
import { isOn, same } from "@/common/logic/isOn";
import { RT, withMask } from "@/common/overlay/RT";
import { EmptyText } from "@/common/ui/EmptyText";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { useIsInView } from "@/common/ui/useIsInView";
import { useAppReturn } from "@/common/ui/useReturn";
import { AutoHeightWebView } from "@/common/webpage/AutoHeightWebView";
import { createdUEditorWeb } from "@/common/webpage/pageBuilders";
import { useActivityColours } from "@/domain/activities/activityColours";
import { pictureHosts } from "@/domain/activities/pictureHosts";
import { useActivityClock } from "@/domain/activities/useActivityClock";
import { useRunningClock } from "@/domain/periods/serverClock";
import { ApiActiveCenterApply } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { refusals } from "@/shell/guards";
import { openURLasync } from "@/shell/links";
import { useMember } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { isGuest } from "@/store/member";
import { pictureLoadingStyle, pictureRetryScript } from "../images/pageScript";
import { ApplySheet } from "./ApplySheet";
import { applicationSent } from "./applications";
import { showApplied } from "./appliedNotice";
import { canApplyActivity, isWaiting } from "./canApply";
import { useActivity } from "./useActivity";

/**
 * The page of an offer, or of an activity that members apply for. Of an offer, whoever opens it says
 * whether it takes applications.
 */
export function ActivitiesDetail({ route: { params = {} } }: ScreenProps<"ActivitiesDetail">) {
  const colours = useActivityColours();
  // A missing id becomes an empty text, which keeps `useActivity` from loading anything and lets
  // the page state below be set without it.
  const activityId = String(params.activityId ?? "");
  const isOffer = params.isActivitiesHome !== true;
  // Only the starting value comes from the route. After an application has been sent, it is true
  // just for somebody who is no longer logged in.
  const [isOfferOpen, setIsOfferOpen] = useState(isOn(params.isMay));
  // The last argument says whether counts are needed: the other kind always needs them, an offer
  // only when it was opened as taking applications.
  const { activity, counts, recount, retry, isLoggedIn } = useActivity(
    activityId,
    isOffer,
    !isOffer || isOn(params.isMay),
  );
  const [isSheetOpen, setIsSheetOpen] = useState(isOffer && isOn(params.showDilog));
  const { memberType } = useMember();

  // The clock runs only while the page is in view, and not for offers, whose button doesn't depend
  // on `takesNow`.
  useRunningClock(useIsInView() && !isOffer);
  const detail = activity.data;
  // After a failure nobody knows whether the last application counts among them.
  const isCounted =
    !isLoggedIn || (counts.data !== undefined && !counts.isFetching && !counts.error);
  // To `canApplyActivity`, undefined counts mean a guest, who is checked against limit and times
  // alone. A member whose counts are still loading looks the same here, so `takesNow` may be true
  // too early; `isCounted` has to be tested along with it.
  const takesNow = useActivityClock((now) =>
    canApplyActivity(detail, isLoggedIn ? counts.data : undefined, now),
  );
  // Of an offer, unknown counts keep nobody back for longer than they load.
  const mayWait = isLoggedIn && (counts.data ? isWaiting(counts.data) : counts.isFetching);
  // The two kinds treat unknown counts differently. When the counts have failed without any data,
  // an offer shows its button, since `mayWait` is false once nothing is being fetched, whereas the
  // other kind stays closed until a fetch succeeds.
  const isOpen = isOffer ? isOfferOpen && !mayWait : isCounted && takesNow;
  // An application may have been decided, or a new period have begun.
  useAppReturn(() => {
    // An open page is left alone: for the other kind, counts that are being fetched would close
    // the button.
    if (!isOpen) recount();
  });

  const [send, isSending] = useBusyPress(async (applyContent: string) => {
    // Members of this type are turned away before anything is sent, so no count changes and the
    // sheet stays open.
    if (same(memberType, 3)) return RT.toast(refusals.trial);
    // Whoever could leave now would hear of it on another activity.
    const reply = await withMask("提交中", () =>
      ApiActiveCenterApply({ activityId, applyContent }).catch(() => undefined),
    );
    // Without an answer it may have arrived: the counts tell.
    applicationSent();
    // Any reply closes the sheet, a refusal included. Without one, an offer's sheet stays open
    // with its text until the counts have been read, while the other kind's closes at once.
    if (reply || !isOffer) setIsSheetOpen(false);
    // Who has to log in again comes back to apply.
    setIsOfferOpen(isGuest());
    if (isSuccess(reply)) showApplied(colours);
    // The mask is needed only when no reply came; otherwise the sheet is already closed and the
    // counts reload behind the page.
    const present = await (reply ? counts.reload() : withMask("提交中", counts.reload));
    // Goes on only if the request went unanswered and the fresh counts show a waiting application.
    // With no reply and a `totalApplyingNum` of "1", the application is taken as received and the
    // notice appears after all. Stopping after a reply keeps the notice from showing twice.
    if (reply || !present || !isWaiting(present)) return;
    setIsSheetOpen(false);
    showApplied(colours);
  });

  // The loaded title wins here and in the sheet, while the `title` prop below prefers the one from
  // the route. `||` also passes over an empty title.
  const heading = detail?.title || params.title;
  return (
    <PageView
      title={params.title || detail?.title}
      center={
        <Text numberOfLines={2} style={[styles.heading, { color: colours.mainColor }]}>
          {heading}
        </Text>
      }
      headerBgColor={colours.headerBg}
      // The operator's text is black unless it says otherwise.
      appBackgroundColor="#fff"
      content="normal"
      pageLoadingState={activityId === "" ? 2 : activity.pageState}
      reloadHandle={retry}
      bottomColor={isOpen ? colours.t6 : undefined}
    >
      {detail ? <ActivityPage html={detail.html} /> : <EmptyText />}
      {isOpen ? (
        <View style={[styles.bar, { backgroundColor: colours.t6 }]}>
          <TouchableOpacity
            testID="apply"
            style={[styles.button, { backgroundColor: colours.t5 }]}
            onPress={() =>
              isLoggedIn ? setIsSheetOpen(true) : NavigationUtil.goPage("Login", { back: true })
            }
          >
            <Text style={[styles.buttonText, { color: colours.t7 }]}>
              {isLoggedIn ? "立即申请" : "登录后申请"}
            </Text>
          </TouchableOpacity>
        </View>
      ) : null}
      <ApplySheet
        visible={isSheetOpen && !(isOffer && mayWait)}
        title={heading ?? ""}
        allowApplyNum={detail?.allowApplyNum ?? params.allowApplyNum}
        countTimeUnit={detail?.countTimeUnit ?? params.countTimeUnit}
        counts={counts.data ?? {}}
        isSending={isSending}
        onSend={send}
        onClose={() => setIsSheetOpen(false)}
      />
    </PageView>
  );
}

/**
 * Style and script belong together: the style draws each picture as a grey block until the script
 * sets `data-activity-image-loaded` on it. Without the script, the blocks would stay even over
 * pictures that have come.
 */
const ActivityPage = ({ html }: { html: string }) => (
  <AutoHeightWebView
    source={{
      html: createdUEditorWeb(
        pictureHosts.moveHtml(html),
        pictureLoadingStyle,
        pictureRetryScript(pictureHosts.fallbacks()),
      ),
      baseUrl: "",
    }}
    enableH5Route
    textZoom={100}
    onOpenWindow={openURLasync}
    cover={
      <View style={styles.cover}>
        <ActivityIndicator color="#aaaaaa" />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  heading: { fontSize: Screen.size(36), textAlign: "center" },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#ededed",
  },
  bar: { height: Screen.width(100), alignItems: "center", justifyContent: "center" },
  button: {
    width: Screen.width(730),
    height: Screen.width(80),
    borderRadius: Screen.width(20),
    alignItems: "center",
    justifyContent: "center",
  },
  buttonText: { fontSize: Screen.size(32), fontWeight: "bold" },
});
