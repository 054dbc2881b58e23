/*
 * Shows a card that can be had for tickets and reports a click on it. Apply stores a copy of the
 * offer, which OnClickItem later hands to the callback. The ticket counts are set apart from the
 * card, so they can be updated without applying the offer again.
 */
#include "team/recruit/tickets/AuctionRecruitTicketUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "engine/scene/FieldList.h"
#include "team/recruit/tickets/Tickets.h"
#include "ui/screens/UIUtil.h"

COMPONENT(AuctionRecruitTicketUI)

using namespace Manage::Utility;

void AuctionRecruitTicketUI::Describe(Fields& f) {
  FIELDS(label_Name, label_PremiumTicket, label_FATicket);
  METHOD(OnClickItem);
}

void AuctionRecruitTicketUI::Apply(const Auction::DefaultInfo& offer) {
  constexpr StringId kRankAndName{933174}, kNameWithEnchant{933164};
  offer_ = offer;
  std::string name = GetPlayerNameText(offer.playerID);
  // A rank other than 0 takes precedence, and the enchant level then isn't shown.
  UIUtil::SetLabel(label_Name, offer.rank != 0 ? GetStringFormat(kRankAndName, offer.rank, name)
                                               : GetStringFormat(kNameWithEnchant, offer.enchant, name));
  SetLabel();
}

void AuctionRecruitTicketUI::SetLabel() {
  UIUtil::SetLabel(label_FATicket, std::to_string(Auction::TicketsHeld(/*isPremium*/ false)));
  UIUtil::SetLabel(label_PremiumTicket, std::to_string(Auction::TicketsHeld(/*isPremium*/ true)));
}

void AuctionRecruitTicketUI::OnClickItem() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickItem(offer_);
}
