/*
 * Offers two kinds of ticket as payment for a card and sends the purchase. Apply works out the
 * cost in both kinds and stores it in needed, where 0 means that the kind can't be used. Choose,
 * OnClickWay and OnClickPurchase all go by that array. It is indexed by Way, as are the toggles
 * and labels, so their entries must keep the order of the enum.
 */
#include "team/recruit/tickets/AuctionRecruitTicketBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerFactory.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/utility/SearchUtility.h"
#include "economy/market/MarketTables.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "team/recruit/tickets/AuctionRecruitTicketTooltipUI.h"
#include "team/recruit/tickets/Tickets.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemManager.h"

TEMPLATE("PlayerRecruit/AuctionRecruitTicketBoxUI", AuctionRecruitTicketBoxUI)

using namespace Manage::Utility;

namespace {

/// The number of premium tickets that the card costs. Each row of the table has a lowest overall, and the last row that
/// the card reaches counts.
int PremiumTicketsFor(const PlayerBase& card) {
  // The loop doesn't stop at a match, so the rows must be sorted by rising nPlayerOvrMin. With
  // rows 80 for 1 ticket, 90 for 3 and 100 for 5, an overall of 95 ends at 3. An overall below the
  // first row leaves 0, which bars premium tickets.
  int needed = 0;
  for (const MarketPremiumTBLData& band : MarketPremiumTBL::Rows()) {
    if (band.nPlayerOvrMin <= card.overall()) needed = band.nItemValue;
  }
  return needed;
}

}  // namespace

void AuctionRecruitTicketBoxUI::Open(const Auction::RecruitTicketInfo& ticket) {
  auto box = MainUI::ActiveUI<AuctionRecruitTicketBoxUI>(UI::AuctionRecruitTicketBoxUI,
                                                         "PlayerRecruit/AuctionRecruitTicketBoxUI");
  if (!box) return;
  box->info = ticket;
  box->Apply();
}

void AuctionRecruitTicketBoxUI::Close() { MainUI::InactiveUI(UI::AuctionRecruitTicketBoxUI); }

void AuctionRecruitTicketBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_Title, toggle_Way, label_Held, label_Needed, button_Purchase, uiToolTip);
  f("OnClickPremium", this, [this] { OnClickWay(Way::PremiumUI); });
  f("OnClickFA", this, [this] { OnClickWay(Way::FAUI); });
  METHOD(OnClickPurchase);
}

void AuctionRecruitTicketBoxUI::Apply() {
  constexpr StringId kNotPossible{933206}, kRankAndName{933174}, kNameWithEnchant{933164}, kTakeBack{933192};
  std::string name = GetPlayerNameText(info.playerID);
  std::string grade = info.rank != 0 ? GetStringFormat(kRankAndName, info.rank, name)
                                     : GetStringFormat(kNameWithEnchant, info.enchant, name);
  UIUtil::SetLabel(label_Title, GetStringFormat(kTakeBack, grade));

  Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(info.playerID, info.enchant, info.rank);
  // Usual tickets are ruled out for a card that may not be listed on the market. If no card could
  // be built, both costs become 0.
  bool isForFA = card && !GetNonMarketRegister(*card);
  needed = {card ? PremiumTicketsFor(*card) : 0, isForFA ? info.GetEventCount() : 0};
  for (int way = 0; way < Count(needed); ++way) {
    UIUtil::SetLabel(label_Held[way], std::to_string(Auction::TicketsHeld(Way(way) == Way::PremiumUI)));
    UIUtil::SetLabel(label_Needed[way], needed[way] > 0 ? Text(GetMoneyText(needed[way])) : kNotPossible);
  }
  uiToolTip->Apply();
  // Premium tickets are preselected where they can be used. If neither kind can, FAUI is chosen
  // and Choose disables the purchase button.
  Choose(At(needed, Way::PremiumUI) > 0 ? Way::PremiumUI : Way::FAUI);
}

void AuctionRecruitTicketBoxUI::Choose(Way way) {
  way_ = way;
  At(toggle_Way, way)->SetQuietly(true);
  button_Purchase->SetEnabled(At(needed, way) > 0);
}

void AuctionRecruitTicketBoxUI::OnClickWay(Way way) {
  constexpr StringId kTicketsNotUsable{934020};
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (At(needed, way) > 0) return Choose(way);
  // The refused kind was never stored, so choosing way_ again sets the toggle back to the kind
  // that still counts.
  Choose(way_);
  MessageUI::Active(kTicketsNotUsable);
}

void AuctionRecruitTicketBoxUI::OnClickPurchase() {
  constexpr StringId kTooFewPremiumTickets{933200}, kTooFewTickets{933169};
  AppSound::PlayUISound(UIEffectSound::Ok);
  bool isPremium = way_ == Way::PremiumUI;
  // A cost of 5 with 3 held leaves 2 missing, which the message names; with 5 or more held the
  // request is sent. A cost of 0 isn't checked here, as Choose disables the button for it.
  int missing = At(needed, way_) - Auction::TicketsHeld(isPremium);
  if (missing > 0) {
    MessageUI::Active(GetStringFormat(isPremium ? kTooFewPremiumTickets : kTooFewTickets, missing));
  } else {
    Auction::TakeForTickets(isPremium, {.playerID = info.playerID, .enchant = info.enchant, .rank = info.rank},
                            At(needed, way_));
  }
  OnClose();
}
