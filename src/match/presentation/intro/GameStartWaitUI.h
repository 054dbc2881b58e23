#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Label;

/// One line about the mode, until the match starts.
class GameStartWaitUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;

 private:
  bool IsShownIn(StateType state) const override { return state <= StateType::StartWait; }
  void Apply() override;

  Ref<Label> label_Desc;
};
