#pragma once

#include "team/growth/UpgradeUtility.h"
#include "ui/screens/UIBase.h"

class PlayerUpgradeSceneUI;

/// One of the screens of the growth hub, which calls `Init` each time it opens it and `Clear` each time it leaves it.
class GrowthTab : public UIBase {
 public:
  using Category = TeamManage::Upgrade::Category;

  /// Called right after `Init` if the user comes with a card: lists its category and makes it the target.
  virtual void ShowCard(Category /*category*/, int /*uniqueID*/) {}
  /// Called when cards, items or rosters have changed behind the screen: in the card's detail box, or in the shop.
  virtual void Refresh() {}

  Ref<PlayerUpgradeSceneUI> hub;
};
