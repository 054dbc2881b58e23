#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Label;

/// Warns users who have left live matches against others, or tells them that they may only watch this one as a penalty.
/// Each of these messages is shown once. Tells users who have touched nothing for a while that the computer plays for
/// them.
class MatchMessageUI : public PlayScreen {
 public:
  NESTED_ENUM(Type, int, None, Warning, Panelty)

  void Describe(Fields& f) override;
  void OnEnter(StateType state) override;

 private:
  void Show(StringId title, StringId message, int color);
  void ShowPenalty();
  void OnClose() { SetActive(false); }

  Ref<Label> label_Title, label_Message;
  Type curType = Type::None;
  bool isAway = false;
};
