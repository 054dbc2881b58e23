#pragma once

#include "cards/growth/UpgradeUtility.h"
#include "ui/screens/UIBase.h"

class PlayerUpgradeSceneUI;

/// One of the tabs of the growth hub, the screen on which cards are made stronger. The hub calls `Init` each time it
/// opens the tab and `Clear` each time it leaves it.
class GrowthTab : public UIBase {
 public:
  using Category = TeamManage::Upgrade::Category;

  /// Called right after `Init` if the user comes with a card. This card becomes the target, the one that is to grow.
  /// The tab lists the cards of the category: those of one roster, or those in no roster.
  virtual void ShowCard(Category /*category*/, int /*uniqueID*/) {}
  /// Called when cards, items or rosters have changed behind the screen: in the card's detail box, or in the shop.
  virtual void Refresh() {}

  Ref<PlayerUpgradeSceneUI> hub;
};
