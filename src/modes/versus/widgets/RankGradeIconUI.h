#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "modes/versus/VersusTypes.h"

struct TurnVersusActivePointGrade;
struct VersusUserGroupPointData;

/// The emblem and the name of a class. No class hides it; any of the widgets may be left out.
struct RankGradeIconUI {
  /// The highest classes bear a place near the top.
  void Apply(const VersusUserGroupPointData* pointData, int rank) const;
  void Apply(Versus::eModeType mode, int point, int rank) const;
  /// Leaves the labels' texts alone.
  void Apply(const TurnVersusActivePointGrade* data) const;
  void SetActive(bool bActive) const;

  Ref<Sprite> sprite_Icon, spriet_Mark;
  Ref<Label> label_TopRank, label_Name;
  RECORD_FIELDS(sprite_Icon, spriet_Mark, label_TopRank, label_Name)

 private:
  void SetEmblem(std::string_view icon, std::string_view mark) const;
};
