/*
 * Names a card that can be had for tickets and shows how many tickets of both kinds the user
 * holds. Apply keeps a copy of the offer, and a click hands that copy to onClickItem, so Apply has
 * to come first.
 */
#include "economy/market/tickets/AuctionRecruitTicketUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "economy/items/ItemManager.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(AuctionRecruitTicketUI)

using namespace Manage::Utility;

void AuctionRecruitTicketUI::Describe(Fields& f) {
  FIELDS(label_Name, label_PremiumTicket, label_FATicket);
  METHOD(OnClickItem);
}

void AuctionRecruitTicketUI::Apply(const Auction::DefaultInfo& offer) {
  offer_ = offer;
  std::string name = GetPlayerNameText(offer.playerID);
  // A rank takes the enchant's place: rank 2 with enchant 10 passes only the 2.
  UIUtil::SetLabel(label_Name, offer.rank != 0 ? GetStringFormat(933174, offer.rank, name)
                                               : GetStringFormat(933164, offer.enchant, name));
  SetLabel();
}

// Reads the counts anew and leaves the offer alone, so it can be called by itself when tickets
// were spent.
void AuctionRecruitTicketUI::SetLabel() {
  using enum ITEM_EFFECT_CATEGORY;
  auto count = [](ITEM_EFFECT_CATEGORY ticket) {
    return std::to_string(ItemManager::Inst().GetItemCountByEffCategory(ticket));
  };
  UIUtil::SetLabel(label_FATicket, count(RecruitTicket));
  UIUtil::SetLabel(label_PremiumTicket, count(PremiumTicket));
}

void AuctionRecruitTicketUI::OnClickItem() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickItem(offer_);
}
