/*
 * Holds the toggles, captions and screen slots of the tabs. A tab handler goes through OnTab to
 * SceneChangeAction, which OptionScene must set before a tab is used.
 */
#include "menu/options/OptionSceneUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Option/OptionSceneUI", OptionSceneUI)

void OptionSceneUI::Describe(Fields& f) {
  HostSceneUI::Describe(f);
  FIELDS(Toggle_main, label);
  METHOD(OnChangeCommonTab);
  METHOD(OnChangeEnvironmentTab);
  METHOD(OnChangeStaffrollTab);
}

void OptionSceneUI::Init() {
  HostSceneUI::Init();
  Refresh();
}

void OptionSceneUI::Refresh() {
  // Ordered like the tab types, as are the screens in ActiveUI: staffroll, index 2, gets 991003.
  constexpr std::array kCaptions{991000, 991001, 991003};
  for (size_t i = 0; i < kCaptions.size(); ++i) UIUtil::SetLabel(label[i], StringId{kCaptions[i]});
}

Ref<UIBase> OptionSceneUI::ActiveUI(Type type) {
  constexpr std::array kScreens{"Option/common", "Option/Environment", "Option/Staffroll"};
  return Active<UIBase>(ToInt(type), ::At(kScreens, type));
}

// Set quietly, so that marking a tab does not run OnTab again.
void OptionSceneUI::OnChange(Type type) { ::At(Toggle_main, type)->SetQuietly(true); }

void OptionSceneUI::OnTab(Type type) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SceneChangeAction(type);
}
