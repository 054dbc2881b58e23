/*
 * Fills one row with a card and its market data. Listings and purchases take separate entry points
 * but share ShowCard, since a listing holds the same card record in defInfo.
 */
#include "team/recruit/selling/AuctionRecruitRegistListItem.h"

#include "cards/PlayerFactory.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "engine/scene/FieldList.h"
#include "team/recruit/widgets/AuctionDataUI.h"

COMPONENT(AuctionRecruitRegistListItem)

void AuctionRecruitRegistListItem::Describe(Fields& f) { FIELDS(unit_PlayerBase, unit_AuctionData); }

void AuctionRecruitRegistListItem::Apply(const Auction::DefaultRegistInfo& info) {
  ShowCard(info.defInfo);
  unit_AuctionData->Apply(info);
}

void AuctionRecruitRegistListItem::ApplyRecruit(const Auction::DefaultInfo& info) {
  ShowCard(info);
  unit_AuctionData->ApplyRecruit(info);
}

void AuctionRecruitRegistListItem::ShowCard(const Auction::DefaultInfo& info) {
  // The record describes the card by ID, enchant and rank, so a card object is built for display.
  if (auto card = PlayerFactory::BuildNewCard(info.playerID, info.enchant, info.rank)) unit_PlayerBase->Apply(card);
}
