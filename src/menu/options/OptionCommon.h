#pragma once

#include "menu/options/OptionSubScene.h"

class OptionCommonUI;

/// The tab for the account, the language and the notifications.
class OptionCommon : public OptionSubScene {
 public:
  explicit OptionCommon(OptionScene& scene) : OptionSubScene(scene, Type::common) {}

  void Enter() override;
  void Exit() override;

 private:
  void SetUserCashInfo();
  void OnLanguageChange();
  void OnClickAccountDelete();

  Ref<OptionCommonUI> ui;
};
