#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "league/VersusTypes.h"

struct TurnVersusActivePointGrade;
struct VersusUserGroupPointData;

/// The emblem and the name of a user's class, which depends on their points; hidden without a class. A layout may leave
/// out any of the widgets.
struct RankGradeIconUI {
  /// The highest classes also show the user's place, if it is near the top.
  void Apply(const VersusUserGroupPointData* pointData, int rank) const;
  void Apply(Versus::eModeType mode, int point, int rank) const;
  /// Sets the emblem, but not the labels' texts.
  void Apply(const TurnVersusActivePointGrade* data) const;
  void SetActive(bool bActive) const;

  Ref<Sprite> sprite_Icon, spriet_Mark;
  Ref<Label> label_TopRank, label_Name;
  RECORD_FIELDS(sprite_Icon, spriet_Mark, label_TopRank, label_Name)

 private:
  void SetEmblem(std::string_view icon, std::string_view mark) const;
};
