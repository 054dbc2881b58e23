#include "team/growth/GrowthAnswers.h"

#include "cards/CardManager.h"
#include "net/Refuse.h"
#include "team/growth/PlayerUpgradeScene.h"
#include "team/growth/messages/GrowthMessages.h"
#include "ui/boxes/MessageBoxUI.h"

namespace GProtocol = Net::GProtocol;

namespace GrowthAnswers {

Ref<PlayerUpgradeSceneUI> HubOf(const Ref<TeamManageScene>& scene) {
  auto growth = scene->Shown<PlayerUpgradeScene>();
  return growth ? growth->uiScene : nullptr;
}

void GoBackAndTell(const Ref<TeamManageScene>& scene, StringId notice) {
  // Go back first: once the notice is open, going back would only close it.
  scene->OnBack();
  MessageBoxUI::Open({.msg = notice});
}

void SyncPricesAndGoBack(const Ref<TeamManageScene>& scene) {
  constexpr StringId kPricesChanged{925536};
  GProtocol::OnSend_R_TEAMCARD_PRICE_SYNC();
  GoBackAndTell(scene, kPricesChanged);
}

}  // namespace GrowthAnswers

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_PRICE_SYNC) {
  std::vector<Net::TEAMCARD_PRICE_SYNC> prices;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_PRICE_SYNC(in, prices);
  if (!result.isOK()) return Refuse(result);
  for (auto [uID, price] : prices) {
    if (Ptr<PlayerBase> card = CardManager::Inst().FindCard(uID)) card->price = price;
  }
  scene->sceneMgr.MoveTo(TeamManageSubSceneType::PlayerEnchant, true);
}
