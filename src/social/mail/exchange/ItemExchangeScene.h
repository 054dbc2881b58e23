#pragma once

#include "economy/items/exchange/ItemExchangeManager.h"
#include "social/mail/scene/MailBoxSubScene.h"

class ItemExchangeUI;

/// The item exchange as a tab of the mailbox scene.
class ItemExchangeScene : public MailBoxSubScene {
 public:
  explicit ItemExchangeScene(MailBoxScene& scene) : MailBoxSubScene(scene, Type::Exchange) {}

  void Enter() override;
  void Exit() override;
  /// Shows the current offers.
  void Apply();

 private:
  void OnFilterAction(ItemExchangeFilterType type);

  ItemExchangeFilterType itemfilter = ItemExchangeFilterType::Package;
  Ref<ItemExchangeUI> uiItemExchange;
};
