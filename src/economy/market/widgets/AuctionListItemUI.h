#pragma once

#include "economy/market/AuctionRecords.h"
#include "ui/screens/UIBase.h"

class Label;
class PlayerBase;
class Sprite;
class ToolTip;
namespace Unit {
class PlayerBaseUI;
}

/// One row of the market's lists: a card, and whatever the layout has room for of its price and number.
class AuctionListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  /// A player or a version of his that is on offer.
  void Apply(const Auction::DefaultInfo& offer);
  /// One of the user's own cards.
  void ApplyRegistListItem(const Ptr<PlayerBase>& card);
  void SetSelected(bool value);

  Callback<> onClickItem, onClickDetail;

 private:
  void SetPlayerInfo(const Ptr<PlayerBase>& card, int64_t price);
  void OnClickItem() { onClickItem(); }
  void OnClickDetail();

  Ref<Unit::PlayerBaseUI> playerBaseUI;
  Ref<Label> label_Price, label_Count;
  Ref<Sprite> sprite_Bg, sprite_Select;
  Ref<ToolTip> toolTip_RegisterBan;
};
