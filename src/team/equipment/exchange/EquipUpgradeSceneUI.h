#pragma once

#include "ui/screens/UIManager.h"

class EquipExchangeUI;

/// The page with the equipment exchange, where the user gives up spare pieces for rewards.
class EquipUpgradeSceneUI : public UIManager {
 public:
  NESTED_ENUM(UpgradeUI, int, ExchangeUI, Max)

  void Init() override;
  void Apply();
  void Refresh();

 private:
  Ref<EquipExchangeUI> uiEquipExchange;
};
