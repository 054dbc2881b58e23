#pragma once

#include "app/frame/IScene.h"
#include "net/IProtocol.h"
#include "platform/ads/IAdPlacement.h"
#include "social/mail/scene/MailBoxSubScene.h"

class MailBoxSceneUI;

/// The mailbox with its three tabs: the mails, the inventory and the item exchange.
class MailBoxScene : public Component, public IScene, public IAdPlacement {
 public:
  bool OnBack() override { return false; }
  bool OnMove(int subScene) override;
  void ADRefresh() override;

  void StateChange(MailBoxSubScene::Type type, bool force);
  template <class Tab>
  Ptr<Tab> Find(MailBoxSubScene::Type type) const {
    return sceneMgr.Find(type).template As<Tab>();
  }
  /// Null while another tab is shown.
  template <class Tab>
  Ptr<Tab> Shown() const {
    return sceneMgr.currentObject().template As<Tab>();
  }

  Ref<MailBoxSceneUI> sceneUI;

 protected:
  void OnStart() override;
  void OnDestroy() override;

 private:
  SceneProtocol<MailBoxScene> sceneProtocol;
  TStateManager<MailBoxSubScene::Type> sceneMgr;
};
