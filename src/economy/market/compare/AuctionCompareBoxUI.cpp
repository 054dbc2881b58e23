/*
 * Fills a box with two players and compares their stats. Open takes the role from the first player
 * and hands both sides the market prices; the sides then report taps through the callbacks that
 * Init sets. A search by name empties a side's price list, shows a version and asks the server for
 * prices, which arrive through Refresh. Each change of a card ends in ShowStats, which reads both
 * sides anew.
 */
#include "economy/market/compare/AuctionCompareBoxUI.h"

#include "cards/PlayerSearch.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/utility/SearchUtility.h"
#include "economy/market/AuctionAppUtility.h"
#include "economy/market/AuctionMessages.h"
#include "economy/market/compare/AuctionComparePlayerUI.h"
#include "engine/scene/FieldList.h"
#include "team/roster/RosterManager.h"
#include "team/roster/TeamManagePlayerStatCompareUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"

TEMPLATE("PlayerRecruit/AuctionCompareBoxUI", AuctionCompareBoxUI)

using namespace Manage::Utility;

namespace {

/// Whom a player of this position would replace in the first roster: the weakest who plays there. Null without one.
Ptr<PlayerBase> OwnManAt(PlayerPosition position) {
  Ptr<Roster> roster = RosterManager::Inst().FindRoster(Roster::defRosterNo);
  if (!roster) return nullptr;
  bool isPitcher = IsPitcherPosition(position);
  Ptr<PlayerBase> weakest;
  for (const Ptr<PlayerBase>& card : isPitcher ? roster->GetLineupPitchers() : roster->GetLineupBatters()) {
    // A pitcher counts by his main position, a batter by the position he holds in the lineup.
    if (!card || (isPitcher ? GetPlayerMainPosition(card->playerID()) : card->batterPosition) != position) continue;
    // Of equals the first stays: overalls of 70, 65 and 65 give the second card.
    if (!weakest || card->overall() < weakest->overall()) weakest = card;
  }
  return weakest;
}

}  // namespace

void AuctionCompareBoxUI::Open(int selectPlayerID, const Offers& prices) {
  auto box = MainUI::ActiveUI<AuctionCompareBoxUI>(UI::AuctionCompareBoxUI, "PlayerRecruit/AuctionCompareBoxUI");
  if (box) box->Apply(selectPlayerID, prices);
}

void AuctionCompareBoxUI::Refresh(const Offers& prices) {
  auto box = MainUI::GetUI<AuctionCompareBoxUI>(UI::AuctionCompareBoxUI);
  if (!box || prices.empty()) return;
  for (const Ref<AuctionComparePlayerUI>& side : box->players) {
    // A side that has a card keeps its list, so prices for one side leave the other alone.
    if (side->card()) continue;
    // An empty side offers them too.
    side->SetItemList(prices);
    // The first price tells who was asked for: SearchName shows the first version and sends the
    // versions in that order.
    if (side->playerID() == prices.front().playerID) side->ShowVersion(side->playerID());
  }
  box->ShowStats();
}

void AuctionCompareBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(players, statCompareUI);
}

void AuctionCompareBoxUI::Init() {
  for (const Ref<AuctionComparePlayerUI>& side : players) {
    side->Init();
    side->onChange = {this, &AuctionCompareBoxUI::ShowStats};
    // The lambdas copy the Ref, so each stays bound to its side after the loop.
    side->onClickSearchName = {this, [this, side](const std::string& name) { SearchName(*side, name); }};
    side->onClickFavorite = {this, [this, side] { ToggleFavorite(*side); }};
    side->onClickOwn = {this, [this, side] { ShowOwnMan(*side); }};
  }
}

void AuctionCompareBoxUI::Apply(int selectPlayerID, const Offers& prices) {
  // Must be set before ShowStats; later searches are held to this role too.
  isPitcher = IsPitcherPosition(GetPlayerMainPosition(selectPlayerID));
  for (const Ref<AuctionComparePlayerUI>& side : players) side->SetItemList(prices);
  players[0]->ShowVersion(selectPlayerID);
  players[1]->ShowVersion(0);
  ShowStats();
}

void AuctionCompareBoxUI::ShowStats() { statCompareUI->Apply(players[0]->card(), players[1]->card(), isPitcher); }

void AuctionCompareBoxUI::SearchName(AuctionComparePlayerUI& side, const std::string& name) {
  constexpr StringId kKindsDiffer{933187};
  std::vector<int> found = GetPlayerListByFullName(name);
  if (found.empty()) return;
  // Namesakes may differ in role. The first one with the role of this box is taken; without one
  // the side stays unchanged.
  auto* sameRole =
      FindIf(found, [&](int playerID) { return IsPitcherPosition(GetPlayerMainPosition(playerID)) == isPitcher; });
  if (!sameRole) return MessageUI::Active(kKindsDiffer);
  std::vector<int> versions = PlayerSearch::Inst().Action(*sameRole);
  if (versions.empty()) return;
  side.SetItemList({});
  side.ShowVersion(versions.front());
  ShowStats();
  Net::GProtocol::OnSend_R_AUCTION_CARD_PRICE_DIFF(versions);
}

void AuctionCompareBoxUI::ShowOwnMan(AuctionComparePlayerUI& side) {
  constexpr StringId kNobodyPlaysThere{934021};
  const AuctionComparePlayerUI& other = *players[&side == players[0].get() ? 1 : 0];
  // The position comes from the player opposite, so an empty side there ends in the same message
  // as a lineup without a match.
  Ptr<PlayerBase> own = other.card() ? OwnManAt(GetPlayerMainPosition(other.playerID())) : nullptr;
  if (!own) return MessageUI::Active(kNobodyPlaysThere);
  side.Apply(own);
  ShowStats();
}

void AuctionCompareBoxUI::ToggleFavorite(const AuctionComparePlayerUI& side) {
  Auction::App::Utility::ApplyFavoritePlayer(side.playerID());
  // Both are refreshed, since they may show the same player.
  for (const Ref<AuctionComparePlayerUI>& player : players) player->RefreshFavorite();
  RefreshUI::Action(RefreshType::Auction_Favorite);
}
