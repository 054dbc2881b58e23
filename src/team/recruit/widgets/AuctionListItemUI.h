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

/// A row in one of the market's lists: a card, its price and how many are on sale, as far as the layout has labels for
/// them.
class AuctionListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  /// Shows a card that other users sell, at its level and rank, and how many of it are left.
  void Apply(const Auction::DefaultInfo& offer);
  /// Shows one of the user's own cards.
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
