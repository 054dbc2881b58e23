#pragma once

#include "ui/screens/UIBase.h"

class AuctionFavoriteUI;
class AuctionRecruitUI;
class AuctionRegistUI;
class Toggle;

/// The tabs of the market.
GAME_ENUM(AuctionState, int, Main, Regist, Favorite, Max)

/// The market's three pages, for buying, selling and favourites, with their tabs.
class PlayerRecruitAuctionSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void ShowPage(AuctionState stat);

  Callback<AuctionState> onClickPageChange;
  Ref<AuctionRecruitUI> uiRecruit;
  Ref<AuctionRegistUI> uiRegist;
  Ref<AuctionFavoriteUI> uiFavorite;

 private:
  void OnClickPage(AuctionState stat);

  std::array<Ref<Toggle>, ToInt(AuctionState::Max)> toggle_Page;
};
