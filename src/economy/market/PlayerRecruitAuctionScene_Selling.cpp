#include "economy/market/PlayerRecruitAuctionScene.h"
#include "ui/boxes/NotOpenYet.h"

// Partial: the page for selling is empty.

void PlayerRecruitAuctionScene::ConnectRegistPage() {}

void PlayerRecruitAuctionScene::RefreshRegistPage() {
  ShowNotOpenYet();
  ChangeState(AuctionState::Main);
}
