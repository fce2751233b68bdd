import { Fragment, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { type EntryLink, EntryLinks } from "./EntryLinks";
import { EntryPage, type EntryPageProps } from "./EntryPage";
import { FootPicture } from "./FootPicture";
import { SideTabCard, type SideTabCardProps } from "./SideTabCard";
import { useEntrySite } from "./useEntrySite";

/** What the clothes of a login or register screen decide about its parts. */
export interface FormSkin<Part extends string, Link extends string> {
  title?: string;
  /** From top to bottom. */
  order: Part[];
  /** At the right of the header; without a list the customer service stands there. */
  headerLinks?: Link[];
  /** Waves of the picture under the form. */
  foot?: [string, string];
}

interface EntryFormProps<Part extends string, Link extends string>
  extends Pick<EntryPageProps, "look" | "way" | "logo"> {
  skin: FormSkin<Part, Link>;
  parts: Record<Part, ReactNode>;
  links: Record<Link, EntryLink | undefined>;
  card: Pick<SideTabCardProps, "title" | "tab">;
}

/** A login or register screen, put together as its skin says. */
export function EntryForm<Part extends string, Link extends string>({
  skin,
  parts,
  links,
  card,
  ...page
}: EntryFormProps<Part, Link>) {
  const { template, picture } = useEntrySite();
  const { look } = page;
  const body = skin.order.map((part) => <Fragment key={part}>{parts[part]}</Fragment>);
  return (
    <EntryPage
      {...page}
      title={skin.title}
      right={
        skin.headerLinks && (
          <EntryLinks
            style={styles.headerLinks}
            links={skin.headerLinks.map((link) => links[link])}
            colour={look.header.link ?? look.header.colour}
          />
        )
      }
    >
      {look.card ? (
        <SideTabCard
          {...card}
          tabColour={look.card.tab}
          ground={picture ? undefined : look.card.ground}
        >
          {body}
        </SideTabCard>
      ) : (
        <View style={look.form}>{body}</View>
      )}
      {skin.foot ? (
        <FootPicture
          waves={skin.foot}
          isFramed={(template?.indexApp || template?.index) === "gasatu2"}
        />
      ) : null}
    </EntryPage>
  );
}

const styles = StyleSheet.create({ headerLinks: { paddingRight: Screen.width(28) } });
