#pragma once

#include "net/HostScene.h"
#include "platform/ads/IAdPlacement.h"
#include "social/mail/scene/MailBoxSubScene.h"

class MailBoxSceneUI;

/// The mailbox with its three tabs: the mails, the inventory and the item exchange.
class MailBoxScene : public HostScene<MailBoxScene, MailBoxSceneUI, TStateManager<MailBoxSubScene::Type>>,
                     public IAdPlacement {
 public:
  bool OnBack() override { return false; }
  bool OnMove(int subScene) override;
  void ADRefresh() override;

  void StateChange(MailBoxSubScene::Type type, bool force);
  template <class Tab>
  Ptr<Tab> Find(MailBoxSubScene::Type type) const {
    return sceneMgr.Find(type).template As<Tab>();
  }

 protected:
  void OnStart() override;
};
