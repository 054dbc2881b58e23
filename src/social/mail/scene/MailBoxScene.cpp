#include "social/mail/scene/MailBoxScene.h"

#include "social/mail/exchange/ItemExchangeScene.h"
#include "social/mail/inventory/InventoryGroupScene.h"
#include "social/mail/list/MailGroupScene.h"
#include "social/mail/scene/MailBoxSceneUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"

SCENE("MailBoxScene", MailBoxScene)

void MailBoxScene::OnStart() {
  constexpr StringId kMail{981009};
  Open(UI::MailBoxScene, "MailBox/MailBoxSceneUI");
  sceneMgr.Add(MailBoxSubScene::Type::Mail, MakePtr<MailGroupScene>(*this));
  sceneMgr.Add(MailBoxSubScene::Type::Inventory, MakePtr<InventoryGroupScene>(*this));
  sceneMgr.Add(MailBoxSubScene::Type::Exchange, MakePtr<ItemExchangeScene>(*this));
  sceneUI->stateChangeAction = {this, [this](MailBoxSubScene::Type type) { StateChange(type, false); }};
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kMail);
  StateChange(MailBoxSubScene::Type(AppScene::Inst().subSceneType), true);
}

bool MailBoxScene::OnMove(int subScene) {
  StateChange(MailBoxSubScene::Type(subScene), false);
  return true;
}

void MailBoxScene::StateChange(MailBoxSubScene::Type type, bool force) { sceneMgr.ChangeState(type, force); }

void MailBoxScene::ADRefresh() {
  if (auto mails = Shown<MailGroupScene>()) mails->ADRefresh();
}
