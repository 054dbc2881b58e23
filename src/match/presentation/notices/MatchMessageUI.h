#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Label;

/// Warns users who have left live matches, or tells them of their penalty; each only once. Tells users who have touched
/// nothing for a while that the computer plays for them.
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
