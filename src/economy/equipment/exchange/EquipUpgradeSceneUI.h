#pragma once

#include "ui/screens/UIManager.h"

class EquipExchangeUI;

/// The screens of the page that makes something of spare equipment: so far only the exchange.
class EquipUpgradeSceneUI : public UIManager {
 public:
  NESTED_ENUM(UpgradeUI, int, ExchangeUI, Max)

  void Init() override;
  void Apply();
  void Refresh();

 private:
  Ref<EquipExchangeUI> uiEquipExchange;
};
