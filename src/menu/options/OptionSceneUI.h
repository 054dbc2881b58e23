#pragma once

#include "menu/options/OptionSubScene.h"
#include "ui/screens/HostSceneUI.h"

class Label;
class Toggle;

/// The background and the tabs of the options, and a slot for the screen of each tab.
class OptionSceneUI : public HostSceneUI {
 public:
  using Type = OptionSubScene::Type;

  OptionSceneUI() : HostSceneUI(ToInt(Type::Max)) {}
  void Describe(Fields& f) override;
  void Init() override;
  void Refresh();

  Ref<UIBase> ActiveUI(Type type);
  void InActiveUI(Type type) { Inactive(ToInt(type)); }
  /// Shows this tab as the chosen one.
  void OnChange(Type type);

  Callback<Type> SceneChangeAction;

 private:
  void OnChangeCommonTab() { OnTab(Type::common); }
  void OnChangeEnvironmentTab() { OnTab(Type::environment); }
  void OnChangeStaffrollTab() { OnTab(Type::staffroll); }
  void OnTab(Type type);

  std::array<Ref<Toggle>, ToInt(Type::Max)> Toggle_main;
  std::array<Ref<Label>, ToInt(Type::Max)> label;
};
