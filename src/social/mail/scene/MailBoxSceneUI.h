#pragma once

#include "social/mail/scene/MailBoxSubScene.h"
#include "ui/screens/HostSceneUI.h"

class Label;
class Toggle;

/// The tab bar of the mailbox scene, and a slot for the panel of each tab.
class MailBoxSceneUI : public HostSceneUI {
 public:
  using Tab = MailBoxSubScene::Type;

  MailBoxSceneUI() : HostSceneUI(ToInt(Tab::Max)) {}

  /// Writes "(12)", or nothing for 0.
  static std::string GetCountString(int count);

  void Describe(Fields& f) override;
  void Init() override;

  void SetTapTitle(Tab tab, int count);
  /// Shows how many items the user has. Call it after every answer that gives or takes items while this scene is shown.
  void ShowItemCount();
  /// Shows the tab's panel, and the tab as the chosen one.
  template <class Panel>
  Ref<Panel> Open(Tab tab) {
    Light(tab);
    return Active<Panel>(ToInt(tab), PanelOf(tab), &object());
  }

  /// Called when the user taps a tab.
  Callback<Tab> stateChangeAction;

 private:
  static std::string PanelOf(Tab tab);
  void Light(Tab tab);
  void OnTap(Tab tab);

  std::vector<Ref<Label>> label;
  std::vector<Ref<Toggle>> toggle;
};
