#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Label;

/// In a live match, tells a user once that leaving matches will be punished, or that they may only watch this one
/// because they have left others. Also tells them that the computer plays for them when they have touched nothing for a
/// while.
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
