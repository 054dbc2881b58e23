#include "team/recruit/compare/AuctionLineupViewBoxUI.h"

#include "cards/utility/SearchUtility.h"
#include "economy/market/AuctionMessages.h"
#include "economy/market/prices/AuctionGraphUI.h"
#include "engine/scene/FieldList.h"
#include "team/lineupview/LineupViewPlayerListUI.h"
#include "team/roster/LobbyQuestions.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

TEMPLATE("BoxUI/AuctionLineupViewBoxUI", AuctionLineupViewBoxUI)

void AuctionLineupViewBoxUI::Open() {
  auto box = MainUI::ActiveUI<AuctionLineupViewBoxUI>(UI::AuctionLineupViewBox, "BoxUI/AuctionLineupViewBoxUI");
  if (box) box->Apply(box->setInfo->rosterNo());
}

void AuctionLineupViewBoxUI::RefreshWeeklyAuctionPrice(const Auction::WeeklyPrice& data) {
  auto box = MainUI::GetUI<AuctionLineupViewBoxUI>(UI::AuctionLineupViewBox);
  Auction::WeeklyPrice week = data;
  week.AddAuctionInfo(week.todayInfo);
  if (box) box->uiAuctionGraph->Apply(week);
}

void AuctionLineupViewBoxUI::Describe(Fields& f) {
  LineupViewBoxUI::Describe(f);
  FIELDS(uiAuctionGraph, sprite_UnAuction);
}

void AuctionLineupViewBoxUI::Init() {
  setInfo.emplace(LineupView::ContentsType::Auction, false, LineupBoxSetInfo::SelectType::Only);
  setInfo->SetDHTypeByTeamNo(UserBase::Inst().TeamNo(), false);
  onChangeLineup = [](int roster) { Lobby::AskToChangeLineup(roster); };
  uiAuctionGraph->Init();
}

void AuctionLineupViewBoxUI::ChangeRoster(int rosterNo) {
  Lobby::AskToChangeRoster({this, [this, rosterNo] { Apply(rosterNo); }});
}

void AuctionLineupViewBoxUI::RefreshUI() {
  LineupViewBoxUI::RefreshUI();
  const Roster::Cards& cards = uiLineupList->lstPlayers;
  if (!cards.empty()) OnClickPlayer(cards.front()->uniqueID);
}

void AuctionLineupViewBoxUI::ShowPlayers(const Roster::Cards& cards, const Roster::Staffs& staffs) {
  uiLineupList->Apply(*setInfo, cards, staffs, nullptr, /*bSeason*/ false, /*bClickable*/ true);
}

void AuctionLineupViewBoxUI::OnClickPlayer(int uID) {
  LineupViewBoxUI::OnClickPlayer(uID);
  Ptr<PlayerBase> card = Manage::Utility::FindPlayerCard(uID);
  if (!card) return;
  bool isBarred = Manage::Utility::GetNonMarketRegister(*card);
  UIUtil::SetActive(uiAuctionGraph, !isBarred);
  UIUtil::SetActive(sprite_UnAuction, isBarred);
  if (!isBarred) Net::GProtocol::OnSend_R_AUCTION_WEEKLY_PRICE(card->playerID(), card->playerEnchant, card->rank);
}
