#pragma once

#include "ui/screens/UIBase.h"

class Toggle;
struct VersusInfo;

/// The length and the rule of the next match: a normal one, or one in which every batter starts with a full count. Only
/// matches that are played by hand have the choice.
class VersusRuleUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(VersusInfo& info);

 private:
  void Choose(int choice);
  void OnClick_ChangeRule_Inn1() { Choose(0); }
  void OnClick_ChangeRule_Inn4() { Choose(1); }
  void OnClick_ChangeRule_Inn9() { Choose(2); }
  void OnClick_ChangeRule_Fullcount() { Choose(3); }

  std::vector<Ref<Toggle>> toggle_Rule;
  VersusInfo* curInfo = nullptr;
};
