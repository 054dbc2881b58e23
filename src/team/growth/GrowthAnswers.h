#pragma once

#include "team/growth/PlayerUpgradeSceneUI.h"
#include "team/scene/TeamManageScene.h"

/// What the answers of card growth have in common.
namespace GrowthAnswers {

/// The growth hub, which holds the tabs for all kinds of card growth; null while another sub-scene of team management
/// is open.
Ref<PlayerUpgradeSceneUI> HubOf(const Ref<TeamManageScene>& scene);

/// The tab, if it is the open one; else null.
template <class Tab>
Ref<Tab> TabOf(const Ref<TeamManageScene>& scene) {
  Ref<PlayerUpgradeSceneUI> hub = HubOf(scene);
  return hub ? hub->currentTab().As<Tab>() : nullptr;
}

void GoBackAndTell(const Ref<TeamManageScene>& scene, StringId notice);
/// Asks for new prices, because the server has refused a request with outdated ones.
void SyncPricesAndGoBack(const Ref<TeamManageScene>& scene);

}  // namespace GrowthAnswers
