#include "team/recruit/compare/AuctionCompareBoxUI.h"

#include "cards/PlayerSearch.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/utility/SearchUtility.h"
#include "cards/widgets/TeamManagePlayerStatCompareUI.h"
#include "economy/market/AuctionAppUtility.h"
#include "economy/market/AuctionMessages.h"
#include "engine/scene/FieldList.h"
#include "team/recruit/compare/AuctionComparePlayerUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"

TEMPLATE("PlayerRecruit/AuctionCompareBoxUI", AuctionCompareBoxUI)

using namespace Manage::Utility;

void AuctionCompareBoxUI::Open(int selectPlayerID, const Offers& prices) {
  auto box = MainUI::ActiveUI<AuctionCompareBoxUI>(UI::AuctionCompareBoxUI, "PlayerRecruit/AuctionCompareBoxUI");
  if (box) box->Apply(selectPlayerID, prices);
}

void AuctionCompareBoxUI::Refresh(const Offers& prices) {
  auto box = MainUI::GetUI<AuctionCompareBoxUI>(UI::AuctionCompareBoxUI);
  if (!box || prices.empty()) return;
  for (const Ref<AuctionComparePlayerUI>& side : box->players) {
    if (side->card()) continue;
    // A side that shows no player lets the user choose from these cards.
    side->SetItemList(prices);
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
    side->onClickSearchName = {this, [this, side](const std::string& name) { SearchName(*side, name); }};
    side->onClickFavorite = {this, [this, side] { ToggleFavorite(*side); }};
  }
}

void AuctionCompareBoxUI::Apply(int selectPlayerID, const Offers& prices) {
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

void AuctionCompareBoxUI::ToggleFavorite(const AuctionComparePlayerUI& side) {
  using namespace Auction::App::Utility;
  SetFavorite(side.playerID(), !IsFavorite(side.playerID()));
  for (const Ref<AuctionComparePlayerUI>& player : players) player->RefreshFavorite();
  RefreshUI::Action(RefreshType::Auction_Favorite);
}
