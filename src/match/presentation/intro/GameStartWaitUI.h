#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Label;

/// Shows a short text about the game mode until the match starts.
class GameStartWaitUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;

 private:
  bool IsShownIn(StateType state) const override { return state <= StateType::StartWait; }
  void Apply() override;

  Ref<Label> label_Desc;
};
