/*
 * Handles the server's answers about trades of player and staff cards while team management is
 * open. Each handler lets a parser in GProtocol read the answer, deals with a refusal, and hands
 * the offers to the trade page. Parsing comes before the look-up of the page, so the user's cards
 * and balances are brought up to date even if another sub-scene has been opened since the request.
 * The page is then skipped, and asks for open offers itself when it is entered again.
 */
#include "net/Refuse.h"
#include "team/scene/TeamManageScene.h"
#include "team/trade/TradeMessages.h"
#include "team/trade/TradeScene.h"
#include "team/trade/staff/StaffTradeMessages.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"

using namespace Net;

namespace {

constexpr StringId kTitle{925001}, kTaken{925745}, kTakeLastFirst{925734};
constexpr StringId kNotTradable{925262}, kOptionsNotPaid{925735}, kNoPlayerFits{925263}, kNoTradeNow{925264},
    kPlayerInUse{925016}, kNoTrade{925739}, kTooLittleGold{925733}, kHadNewOffers{925740};
constexpr StringId kNumberOfCards{941128}, kStaffGone{941129}, kNotOneKind{941130}, kTradeNotPaid{941033},
    kStaffInUse{941131}, kStepsNotSold{941132}, kTakeLastStaffFirst{941133}, kNoNewOffers{941126},
    kNewOffersNotPaid{941127}, kStaffNotTraded{941125};

/// The trade-in's page; null while another sub-scene of team management is open.
Ptr<TradeScene> TradeOf(const Ref<TeamManageScene>& scene) { return scene->Shown<TradeScene>(); }

}  // namespace

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_TRADE) {
  using enum GProtocol::TradeRefusal;
  PlayerOffers offers;
  Result result = GProtocol::OnRecv_A_TEAMCARD_TRADE(in, offers);
  if (!result.isOK()) {
    return RefuseInBox(result,
                       {{OffersPending, kTakeLastFirst},
                        {NoSuchCard, kNotTradable},
                        {WrongNumber, kNotTradable},
                        {NotPaid, kOptionsNotPaid},
                        {NobodyFits, kNoPlayerFits},
                        {NotNow, kNoTradeNow},
                        {InUse, kPlayerInUse}},
                       kTitle);
  }
  // The parser has just set the new balances, so the bar can't be refreshed any earlier.
  MainTopUI::RefreshMyMoney();
  if (auto trade = TradeOf(scene)) trade->SetPlayerSuggestList(std::move(offers));
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_TRADE_SELECT) {
  using enum GProtocol::TradeSelectRefusal;
  constexpr StringId kNotTakable{925746}, kOver{925747};
  Result result = GProtocol::OnRecv_A_TEAMCARD_TRADE_SELECT(in);
  // IsOver isn't OK, yet it ends the choice like a success: the offers are cleared and the tabs
  // return, with kOver in place of kTaken. After NoSuchOffer, the offers stay on the screen.
  bool isOver = result == IsOver;
  if (!result.isOK() && !isOver) return Refuse(result, {{NoSuchOffer, kNotTakable}});
  MainTopUI::RefreshMyMoney();
  MessageUI::ActiveBriefly(isOver ? kOver : kTaken);
  if (auto trade = TradeOf(scene)) trade->SetPlayerSuggestList({});
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_TRADE_REOFFER) {
  using enum GProtocol::ReOfferRefusal;
  PlayerOffers offers;
  Result result = GProtocol::OnRecv_A_TEAMCARD_TRADE_REOFFER(in, offers);
  // A refusal returns before the page is touched, so the offers shown so far remain there.
  if (!result.isOK())
    return RefuseInBox(result, {{NoTrade, kNoTrade}, {NotPaid, kTooLittleGold}, {HadNewOffers, kHadNewOffers}});
  MainTopUI::RefreshMyMoney();
  if (auto trade = TradeOf(scene)) trade->SetPlayerSuggestList(std::move(offers));
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_OFFER_CHECK) {
  PlayerOffers offers;
  // The page sends this request by itself, so the user isn't told of a refusal.
  if (!GProtocol::OnRecv_A_TEAMCARD_OFFER_CHECK(in, offers).isOK()) return;
  auto trade = TradeOf(scene);
  // An answer without offers must not reach the page: SetPlayerSuggestList would restart the open
  // tab and drop the cards that the user may have chosen there by now.
  if (trade && !offers.list.empty()) trade->SetPlayerSuggestList(std::move(offers));
}

SCENE_ANSWER(TeamManageScene, A_TEAMSTAFF_TRADE) {
  using enum GProtocol::StaffTradeRefusal;
  StaffOffers offers;
  Result result = GProtocol::OnRecv_A_TEAMSTAFF_TRADE(in, offers);
  // Codes above OffersPending share one general text through Refuse. Lower refusals go on to the
  // table below, which has a text for each of its codes.
  if (result.server() > ToInt(OffersPending)) return Refuse(result, {{kAnyOther, kStaffNotTraded}});
  if (!result.isOK()) {
    return RefuseInBox(result,
                       {{WrongNumber, kNumberOfCards},
                        {NoSuchCard, kStaffGone},
                        {NotOneKind, kNotOneKind},
                        {NotPaid, kTradeNotPaid},
                        {InUse, kStaffInUse},
                        {WrongSteps, kStepsNotSold},
                        {OffersPending, kTakeLastStaffFirst}},
                       kTitle);
  }
  MainTopUI::RefreshMyMoney();
  if (auto trade = TradeOf(scene)) trade->SetStaffSuggestList(std::move(offers));
}

SCENE_ANSWER(TeamManageScene, A_TEAMSTAFF_TRADE_SELECT) {
  using enum GProtocol::StaffSelectRefusal;
  constexpr StringId kNotTakable{941124}, kOver{941123};
  Result result = GProtocol::OnRecv_A_TEAMSTAFF_TRADE_SELECT(in);
  bool isOver = result == IsOver;
  // As with player cards, IsOver goes on to clear the offers, while other refusals leave them
  // shown.
  if (!result.isOK() && !isOver) return Refuse(result, {{NoSuchOffer, kNotTakable}, {kAnyOther, kStaffNotTraded}});
  MessageUI::ActiveBriefly(isOver ? kOver : kTaken);
  if (auto trade = TradeOf(scene)) trade->SetStaffSuggestList({});
}

SCENE_ANSWER(TeamManageScene, A_TEAMSTAFF_TRADE_REOFFER) {
  using enum GProtocol::StaffReOfferRefusal;
  StaffOffers offers;
  Result result = GProtocol::OnRecv_A_TEAMSTAFF_TRADE_REOFFER(in, offers);
  if (!result.isOK()) return Refuse(result, {{NoNewOffers, kNoNewOffers}, {NotPaid, kNewOffersNotPaid}});
  MainTopUI::RefreshMyMoney();
  if (auto trade = TradeOf(scene)) trade->SetStaffSuggestList(std::move(offers));
}

SCENE_ANSWER(TeamManageScene, A_TEAMSTAFF_TRADE_CHECK) {
  StaffOffers offers;
  if (!GProtocol::OnRecv_A_TEAMSTAFF_TRADE_CHECK(in, offers).isOK()) return;
  auto trade = TradeOf(scene);
  // Entering the page sends this check together with the one for player cards, so an empty answer
  // here must not disturb the tab or the offers that are already shown.
  if (trade && !offers.list.empty()) trade->SetStaffSuggestList(std::move(offers));
}
