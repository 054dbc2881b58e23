#pragma once

#include "match/presentation/hosts/PlayScreen.h"

namespace Unit {
class PlayerBaseUI;
class PlayerRecordUI;
}  // namespace Unit

/// Introduces the pitcher.
class GamePitcherAdmissionUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;

  Ref<Unit::PlayerBaseUI> unit_playerBase;
  Ref<Unit::PlayerRecordUI> unit_playerRecord;
};
