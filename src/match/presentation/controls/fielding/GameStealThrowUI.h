#pragma once

#include "match/presentation/hosts/PlayScreen.h"

/// Warns that a runner goes, and has the catcher throw at him.
class GameStealThrowUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override { ApplyActive(false, false); }

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
  void ApplyActive(bool warns, bool offersThrow);
  void OnThrow();

  Ref<Object> object_isSteal, button_Throw;
};
