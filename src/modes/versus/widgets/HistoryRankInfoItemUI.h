#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;
struct ItemUnit;
struct VersusNewResultRewardData;
namespace Unit {
class ItemUnitUI;
}

/// One of the rewards that a place in the ranking earns: an emblem or an item. Hidden if there is none.
class HistoryRankInfoItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// An empty name or "-" means no emblem.
  void ApplyRank(std::string_view spriteName);
  void ApplyReward(const ItemUnit& item);

 private:
  Ref<Object> go_Badge;
  Ref<Sprite> sprite_Badge;
  Ref<Unit::ItemUnitUI> uiItem;
};

/// All that a range of places earns, side by side: its emblem, its gold and its two items.
class VersusRewardBandUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const VersusNewResultRewardData& band, bool isWithBadge);

 private:
  Ref<HistoryRankInfoItemUI> uiBadge, uiMoney, uiItem1, uiItem2;
};
