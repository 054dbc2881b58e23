#include "social/mail/scene/MailBoxScene.h"

#include "app/frame/AppScene.h"
#include "economy/items/exchange/ItemExchangeScene.h"
#include "economy/items/inventory/InventoryGroupScene.h"
#include "shell/bars/MainBottomUI.h"
#include "shell/bars/MainTopUI.h"
#include "social/mail/list/MailGroupScene.h"
#include "social/mail/scene/MailBoxSceneUI.h"
#include "ui/screens/MainUI.h"

SCENE("MailBoxScene", MailBoxScene)

using Type = MailBoxSubScene::Type;

void MailBoxScene::OnStart() {
  constexpr StringId kMail{981009};
  AppScene::Push(this);
  sceneMgr.Add(Type::Mail, MakePtr<MailGroupScene>(*this));
  sceneMgr.Add(Type::Inventory, MakePtr<InventoryGroupScene>(*this));
  sceneMgr.Add(Type::Exchange, MakePtr<ItemExchangeScene>(*this));
  sceneUI = MainUI::ActiveUI<MailBoxSceneUI>(UI::MailBoxScene, "MailBox/MailBoxSceneUI");
  sceneUI->stateChangeAction = {this, [this](Type type) { StateChange(type, false); }};
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kMail);
  sceneProtocol.Initialize(*this);
  StateChange(Type(AppScene::Inst().subSceneType), true);
}

void MailBoxScene::OnDestroy() {
  sceneProtocol.Destroy();
  sceneMgr.Destroy();
  if (std::exchange(sceneUI, nullptr)) MainUI::CleanUIs();
}

bool MailBoxScene::OnMove(int subScene) {
  StateChange(Type(subScene), false);
  return true;
}

void MailBoxScene::StateChange(Type type, bool force) { sceneMgr.ChangeState(type, force); }

void MailBoxScene::ADRefresh() {
  if (auto mails = Shown<MailGroupScene>()) mails->ADRefresh();
}
