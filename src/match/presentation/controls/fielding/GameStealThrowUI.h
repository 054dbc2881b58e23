#pragma once

#include "match/presentation/hosts/PlayScreen.h"

/// Warns the user of a steal, and offers a button for the catcher's throw.
class GameStealThrowUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override { ApplyActive(false, false); }
  void OnUpdate(StateType state) override;

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
  void ApplyActive(bool warns, bool offersThrow);
  void OnThrow();

  Ref<Object> object_isSteal, button_Throw;
};
