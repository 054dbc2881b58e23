#pragma once

#include "ui/screens/UIManager.h"

class EquipExchangeUI;

/// Holds the screens of the page that uses up spare equipment; the exchange is the only one.
class EquipUpgradeSceneUI : public UIManager {
 public:
  NESTED_ENUM(UpgradeUI, int, ExchangeUI, Max)

  void Init() override;
  void Apply();
  void Refresh();

 private:
  Ref<EquipExchangeUI> uiEquipExchange;
};
