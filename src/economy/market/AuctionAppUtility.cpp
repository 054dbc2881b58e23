#include "economy/market/AuctionAppUtility.h"

#include "app/frame/AppScene.h"
#include "economy/market/AuctionManager.h"
#include "economy/market/AuctionMessages.h"
#include "ui/boxes/MessageUI.h"

namespace Auction::App::Utility {

bool IsFavorite(int playerID) {
  return std::ranges::count(AuctionManager::Inst().favoriteInfo.lstPlayerID, playerID) > 0;
}

bool ApplyFavoritePlayer(int playerID) {
  if (playerID < 1) return false;
  std::vector<int>& favorites = AuctionManager::Inst().favoriteInfo.lstPlayerID;
  bool isAdded = std::erase(favorites, playerID) == 0;
  if (isAdded) {
    favorites.push_back(playerID);
    Net::GProtocol::OnSend_N_AUCTION_FAVORITE_ADD(playerID);
  } else {
    Net::GProtocol::OnSend_N_AUCTION_FAVORITE_REMOVE(playerID);
  }
  MessageUI::Active(StringId{isAdded ? 933111 : 933112}, {.activeTime = kBriefly});
  return isAdded;
}

void OnAuctonMove(int playerID) {
  constexpr int kMarketSubScene = 1;
  if (playerID < 1) return;
  AuctionManager::Inst().recruitInfo.lstPlayerID = {playerID};
  AppScene::Load(SceneType::PlayerRecruitScene, kMarketSubScene);
}

}  // namespace Auction::App::Utility
