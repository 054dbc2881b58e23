#pragma once

#include "cards/PlayerBase.h"
#include "ui/screens/UIBase.h"

class AuctionPlayerInfoUI;
class AuctionRegistListUI;
class Button;
namespace Auction {
struct WeeklyPrice;
}

/// The page on which the user lists his own cards: those that he may list on the left, the chosen one on the right.
class AuctionRegistUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  void Apply(const CardList& cards);
  void ApplyPlayerInfo(const Ptr<PlayerBase>& card, const Auction::WeeklyPrice& weeklyPrice);
  void AdjustRegistCount(int currCount, int maxCount);

  Callback<const Ptr<PlayerBase>&> onClickRegistItem, onClickDetail;
  /// The player, and whether he is to be a favourite from now on.
  Callback<int, bool> onClickFavorite;
  Callback<> onClickRegistRecord;
  /// The unique id of the card.
  Callback<int> onClickRegist;

 private:
  void OnClickWebView();

  Ref<AuctionPlayerInfoUI> uiPlayerInfo;
  Ref<AuctionRegistListUI> uiRegistList;
  Ref<Object> goInvenNone;
  Ref<Button> button_WebView;
};
