/*
 * Picks the form by the kind of the tile and hands it the matching part of the offer. The draft
 * belongs to the caller and is passed to each form that has fields.
 */
import type { ReactElement } from "react";
import type { Draft } from "../deposit/draft";
import type { FormTile, Offer } from "../deposit/tiles";
import { ExchangeButton } from "./ExchangeButton";
import { InlineBankForm } from "./InlineBankForm";
import { InlineCoinForm } from "./InlineCoinForm";
import { InlineOnlineForm } from "./InlineOnlineForm";
import { InlineScanForm } from "./InlineScanForm";

/** The form of a chosen tile. What is typed outlasts it. */
export function InlineForm({
  tile,
  offer,
  form,
  reload,
}: {
  tile: FormTile;
  offer: Offer;
  form: Draft;
  /** Asks anew who takes money. */
  reload: () => void;
}): ReactElement {
  const { payType } = tile;
  // Each kind returns its own element and there is no default, so under strict type checks a new
  // kind without a case fails to compile.
  switch (tile.kind) {
    case "bank":
      return (
        <InlineBankForm
          payType={payType}
          currency={tile.currency}
          cards={offer.cards[tile.currency]}
          form={form}
          reload={reload}
        />
      );
    case "qrcode":
      return (
        <InlineScanForm payType={payType} accounts={offer.scans} form={form} reload={reload} />
      );
    case "crypto":
      return <InlineCoinForm payType={payType} accounts={offer.coins} form={form} />;
    case "online":
      // This one code gets a bare button: it takes neither the draft nor an amount.
      return tile.channel.payTypeCode === "ONLINE_GUADANPLUS" ? (
        <ExchangeButton channel={tile.channel} />
      ) : (
        <InlineOnlineForm payType={payType} channel={tile.channel} form={form} />
      );
  }
}
