#pragma once

#include "cards/PlayerBase.h"
#include "ui/screens/UIBase.h"

class AuctionPlayerInfoUI;
class AuctionRegistListUI;
class Button;
namespace Auction {
struct WeeklyPrice;
}

/// The page on which the user puts cards up for sale: their cards on the left, the chosen one on the right.
class AuctionRegistUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  void Apply(const CardList& cards);
  void ApplyPlayerInfo(const Ptr<PlayerBase>& card, const Auction::WeeklyPrice& weeklyPrice);
  void AdjustRegistCount(int currCount, int maxCount);

  Callback<const Ptr<PlayerBase>&> onClickRegistItem, onClickDetail;
  /// Gets the player's id, and true to make him a favourite.
  Callback<int, bool> onClickFavorite;
  Callback<> onClickRegistRecord;
  /// Gets the unique id of the card.
  Callback<int> onClickRegist;

 private:
  void OnClickWebView();

  Ref<AuctionPlayerInfoUI> uiPlayerInfo;
  Ref<AuctionRegistListUI> uiRegistList;
  Ref<Object> goInvenNone;
  Ref<Button> button_WebView;
};
