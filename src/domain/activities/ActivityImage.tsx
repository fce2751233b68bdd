/*
 * Shows a picture from the first of its candidate addresses that loads, going one further with
 * each error.
 */
import { useState } from "react";
import { AutoHeightImage } from "@/common/ui/AutoHeightImage";
import { Screen } from "@/common/ui/Screen";
import { pictureHosts } from "./pictureHosts";

/** The title picture of an activity. Where one host fails, the next is asked. */
export function ActivityImage({ picture }: { picture: string | undefined }) {
  const [shown, setShown] = useState({ picture, places: pictureHosts.candidates(picture), at: 0 });
  // State outlives a change of the prop, so another picture must start over at its first place.
  // React repeats the render at once, before the old address is drawn.
  if (shown.picture !== picture) {
    setShown({ picture, places: pictureHosts.candidates(picture), at: 0 });
  }
  // Also the key of the image, so that each address starts with a fresh one.
  const uri = shown.places[shown.at] ?? "";
  return (
    <AutoHeightImage
      key={uri}
      source={{ uri }}
      width={Screen.width(702)}
      defaultHeight={Screen.width(196)}
      onError={() => {
        // Stops at the last place, so a picture that no host has is not asked for endlessly.
        if (shown.at < shown.places.length - 1) setShown({ ...shown, at: shown.at + 1 });
      }}
    />
  );
}
