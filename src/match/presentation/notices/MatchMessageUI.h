#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Label;

/// Warns a user who has left live matches, or tells him of his penalty; each once. Tells one who has touched nothing
/// for a while that the computer plays for him.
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
