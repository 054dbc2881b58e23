#pragma once

#include "cards/PlayerEnums.h"
#include "engine/ui/Sprite.h"
#include "match/presentation/hosts/PlayScreen.h"

/// The user's aim for a pitch, with arrows for its break and the mark of the catcher's call.
class MatchPitchPointUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void OnEnter(StateType state) override;

  /// Moves the aim; `offset` is in units from the middle of the zone.
  void Refresh(Vec2 offset) { object_MainPoint->localPosition = {offset, 0}; }
  /// Aims at this point of the world.
  void SetCatcherLead(Vec3 worldPoint);
  void SetCatcherLeadActive(bool value) { object_CatcherLead->SetActive(value); }
  void OnSelectedPitchType(PitchType slot);
  void OnPitch() { object_MainDirs.object_Group->SetActive(false); }
  /// The aim in the plane of the plate.
  Vec2 pitchingPosition() const;

 private:
  struct CurveDirs {
    /// A `turn` of 1 points up, and each further one an eighth more clockwise.
    void Set(int count, int turn) const;

    Ref<Object> object_Group;
    std::vector<Ref<Sprite>> sprite_Arrows;
    RECORD_FIELDS(object_Group, sprite_Arrows)
  };

  Ref<Object> object_MainPoint, object_CatcherLead;
  CurveDirs object_MainDirs;
};
