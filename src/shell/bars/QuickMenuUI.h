#pragma once

#include "ui/screens/UIBase.h"
#include "ui/text/StringUIs.h"

class Button;
class Panel;

/// The shortcuts behind a button of the bottom bar.
class QuickMenuUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override { CloseQuickMenu(); }

  /// Closes the menu, and from now on draws it just above panels of this depth. With -1 its depth stays as it is.
  void Apply(int depth);
  void SetActiveButton(bool bActive);
  bool isOpen() const { return group_QuickMenu && group_QuickMenu->activeSelf(); }
  void OpenQuickMenu();
  void CloseQuickMenu();

  void OnClickQuickMenu();
  void OnClickMenuSelect(int mainLink);
  void OnClick_SpecialItem();

 private:
  Ref<Panel> uiPanel;
  Ref<Object> group_QuickMenu;
  Ref<Button> button_QuickMenu;
  Unit::StringUIs stringUIs;
};
