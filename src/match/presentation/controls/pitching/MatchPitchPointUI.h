#pragma once

#include "cards/PlayerEnums.h"
#include "engine/ui/Sprite.h"
#include "match/presentation/hosts/PlayScreen.h"

/// The user's aim for a pitch, with arrows for its break and the mark of the catcher's call.
class MatchPitchPointUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void OnEnter(StateType state) override;

  /// Moves the aim; `offset` is in the interface's units, from the middle of the strike zone.
  void Refresh(Vec2 offset) { object_MainPoint->localPosition = {offset, 0}; }
  /// Moves the user's aim to this point of the world, and marks it as the catcher's call.
  void SetCatcherLead(Vec3 worldPoint);
  void SetCatcherLeadActive(bool value) { object_CatcherLead->SetActive(value); }
  void OnSelectedPitchType(PitchType slot);
  void OnPitch() { object_MainDirs.object_Group->SetActive(false); }
  /// Where the aim is in the match: in metres, on the upright plane over home plate.
  Vec2 pitchingPosition() const;

 private:
  struct CurveDirs {
    /// Shows `count` arrows. They point up if `turn` is 1, to the upper right if it is 2, and so on clockwise.
    void Set(int count, int turn) const;

    Ref<Object> object_Group;
    std::vector<Ref<Sprite>> sprite_Arrows;
    RECORD_FIELDS(object_Group, sprite_Arrows)
  };

  Ref<Object> object_MainPoint, object_CatcherLead;
  CurveDirs object_MainDirs;
};
