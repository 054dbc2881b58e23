#pragma once

#include "engine/ui/Sprite.h"
#include "match/presentation/hosts/PlayScreen.h"

class ClipPlayer;

/// The frame of the strike zone, over the place where the camera shows it.
class MatchStrikeZoneUI : public PlayScreen {
 public:
  /// Puts an object's origin on the middle of the zone.
  static void CenterOnZone(Object& object);

  void Describe(Fields& f) override;
  void OnEnter(StateType state) override;
  void Refresh();

  Ref<Sprite> sprite_StrikeZone;

 private:
  bool IsShownIn(StateType state) const override;

  Ref<ClipPlayer> ani_StrikeZone;
};
