/*
 * Declares the screen for training a created player, whose parts share one card and report clicks
 * through callbacks that the scene sets.
 */
#pragma once

#include "cards/myplayer/MyPlayerBase.h"
#include "ui/screens/UIBase.h"

class FormSelectUI;
class Label;
class MyPlayerGrowCardInfoUI;
class MyPlayerGrowUpStatGroupUI;
class Toggle;

/// The screen for training a created player: his growth on one tab, his special motions on the other.
class MyPlayerGrowUpSceneUI : public UIBase {
 public:
  // Grow and Form serve as indexes into toggle_mainTab, so their order must match that of the
  // toggles.
  NESTED_ENUM(GroupUI, int, None = -1, Grow, Form, Max)

  void Describe(Fields& f) override;
  void Init() override;
  void Apply(const MyPlayerBase& card);
  void Refresh(const MyPlayerBase& card, GroupUI group);

  // These parts are public because the scene binds its callbacks to them directly.
  Ref<MyPlayerGrowCardInfoUI> myPlayerGrowCardInfo;
  Ref<MyPlayerGrowUpStatGroupUI> myPlayerGrowUpStatGroupUI;
  Ref<FormSelectUI> formUI;

 private:
  void Show(const MyPlayerBase& card);
  void SelectToggleGroupUI(GroupUI group);
  void OnClick_Grow() { SelectToggleGroupUI(GroupUI::Grow); }
  void OnClick_Form() { SelectToggleGroupUI(GroupUI::Form); }
  void OnClick_Info();

  std::vector<Ref<Toggle>> toggle_mainTab;
  Ref<Object> growUI;
  Ref<Label> label_MyPoint;
  // The screen's own copy. The stat group points to it without owning it.
  Ptr<MyPlayerBase> myPlayerBase;
};
