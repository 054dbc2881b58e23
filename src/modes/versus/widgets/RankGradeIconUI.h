#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"

struct VersusUserGroupPointData;

/// The emblem and the name of a versus class.
// Partial: only what the result screens need.
struct RankGradeIconUI {
  /// No class hides it.
  void Apply(const VersusUserGroupPointData* pointData, int rank) const;
  void SetActive(bool bActive) const;

  Ref<Sprite> sprite_Icon, spriet_Mark;
  Ref<Label> label_TopRank, label_Name;
  RECORD_FIELDS(sprite_Icon, spriet_Mark, label_TopRank, label_Name)
};
