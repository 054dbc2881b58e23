#include "economy/market/AuctionAppUtility.h"

#include "app/frame/AppScene.h"
#include "economy/market/AuctionManager.h"
#include "economy/market/AuctionMessages.h"
#include "economy/market/PlayerRecruitAuctionScene.h"
#include "economy/market/scene/PlayerRecruitScene.h"
#include "ui/boxes/MessageUI.h"

namespace Auction::App::Utility {

bool IsFavorite(int playerID) { return AuctionManager::Inst().IsFavorite(playerID); }

bool SetFavorite(int playerID, bool isFavorite) {
  constexpr StringId kFavoritesFull{933081};
  AuctionManager& market = AuctionManager::Inst();
  if (isFavorite && market.IsFavoriteCountMax()) {
    MessageUI::Active(kFavoritesFull);
    return false;
  }
  isFavorite ? market.AddFavorite(playerID) : market.RemoveFavorite(playerID);
  isFavorite ? Net::GProtocol::OnSend_N_AUCTION_FAVORITE_ADD(playerID)
             : Net::GProtocol::OnSend_N_AUCTION_FAVORITE_REMOVE(playerID);
  return true;
}

bool ApplyFavoritePlayer(int playerID) {
  constexpr StringId kFavoriteAdded{933111}, kFavoriteRemoved{933112};
  bool isAdded = !IsFavorite(playerID);
  if (playerID < 1 || !SetFavorite(playerID, isAdded)) return false;
  MessageUI::ActiveBriefly(isAdded ? kFavoriteAdded : kFavoriteRemoved);
  if (auto* scene = dynamic_cast<PlayerRecruitScene*>(AppScene::scene())) {
    auto shown = scene->Shown<PlayerRecruitAuctionScene>();
    if (shown && shown->currStat() == AuctionState::Favorite) shown->ChangeState(AuctionState::Favorite);
  }
  return isAdded;
}

void OnAuctonMove(int playerID) {
  if (playerID < 1) return;
  AuctionManager::Inst().recruitInfo.lstPlayerID = {playerID};
  AppScene::Load(SceneType::PlayerRecruitScene, ToInt(PlayerRecruitScene::Type::Auction));
}

}  // namespace Auction::App::Utility
