/*
 * Lets other scenes change the user's favourites and open the market for a player. `SetFavorite`
 * and `ApplyFavoritePlayer` both go through `Change`, which updates the local list, tells the
 * server and then calls `onFavoritesChanged`. Their own message follows only if `Change`
 * succeeded.
 */
#include "economy/market/AuctionAppUtility.h"

#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "economy/market/AuctionManager.h"
#include "economy/market/AuctionMessages.h"
#include "economy/market/PlayerRecruitSubSceneType.h"
#include "ui/boxes/MessageUI.h"

namespace Auction::App::Utility {
namespace {

/// Adds the player to the user's favourites or removes him, here and on the server. False if there is no room for
/// another favourite.
bool Change(int playerID, bool isFavorite) {
  constexpr StringId kFavoritesFull{933081};
  AuctionManager& market = AuctionManager::Inst();
  // Only adding is limited, so a full list can still shrink. The check comes first, so a refusal
  // changes nothing here or on the server.
  if (isFavorite && market.IsFavoriteCountMax()) {
    MessageUI::Active(kFavoritesFull);
    return false;
  }
  isFavorite ? market.AddFavorite(playerID) : market.RemoveFavorite(playerID);
  isFavorite ? Net::GProtocol::OnSend_N_AUCTION_FAVORITE_ADD(playerID)
             : Net::GProtocol::OnSend_N_AUCTION_FAVORITE_REMOVE(playerID);
  // Comes after the local update, so that a listener that asks `IsFavorite` gets the new state.
  onFavoritesChanged();
  return true;
}

}  // namespace

bool IsFavorite(int playerID) { return AuctionManager::Inst().IsFavorite(playerID); }

void SetFavorite(int playerID, bool isFavorite) {
  constexpr StringId kIsFavorite{933131}, kNoLongerFavorite{933132};
  if (!Change(playerID, isFavorite)) return;
  MessageUI::Active(Manage::Utility::GetStringFormat(isFavorite ? kIsFavorite : kNoLongerFavorite,
                                                     Manage::Utility::GetPlayerNameText(playerID)),
                    {.activeTime = 1});
}

bool ApplyFavoritePlayer(int playerID) {
  constexpr StringId kFavoriteAdded{933111}, kFavoriteRemoved{933112};
  bool isAdded = !IsFavorite(playerID);
  // False can mean a removal, an ID below 1 or a full list.
  if (playerID < 1 || !Change(playerID, isAdded)) return false;
  MessageUI::ActiveBriefly(isAdded ? kFavoriteAdded : kFavoriteRemoved);
  return isAdded;
}

void OnAuctonMove(int playerID) {
  if (playerID < 1) return;
  // Replaces the whole list with this one player, before the scene starts to load.
  AuctionManager::Inst().recruitInfo.lstPlayerID = {playerID};
  AppScene::Load(SceneType::PlayerRecruitScene, ToInt(PlayerRecruitSubSceneType::Auction));
}

}  // namespace Auction::App::Utility
