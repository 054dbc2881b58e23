/*
 * Acts on the user's answer to a confirmation box: OK loads a scene or opens the recharge box.
 * Other answers do nothing, except that refusing the download quits.
 */
#include "economy/shop/CallBackMsg.h"

#include "app/frame/AppScene.h"
#include "economy/shop/recharge/RechargeCashBoxUI.h"
#include "engine/services/Platform.h"

namespace Manage::App::CallBackMsg {

void OnExtendPlayerInven(MsgID id) {
  if (id == MsgID::Ok) AppScene::ForceLoad(SceneType::TeamManageScene);
}

void OnChangeDiaShopScene(MsgID id) {
  if (id == MsgID::Ok) RechargeCashBoxUI::Open();
}

void OnCheckCDNDownLoad(MsgID id) {
  if (id == MsgID::Ok) return AppScene::ForceLoad(SceneType::LogoScene);
  Platform::Inst().Quit();
}

}  // namespace Manage::App::CallBackMsg
