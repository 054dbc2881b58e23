#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Picture.h"

/// Shows a trophy and how many the user has of it. A layout may lack some of these widgets.
struct TrophyFace {
  /// A trophy that the table lacks has no name and no picture.
  void Apply(int uid) const;

  Ref<Label> label_Name, label_Stack, label_TopRank;
  /// The mask darkens a trophy that the user has never won.
  Ref<Picture> texture_Trophy, texture_Mask;
  Ref<Object> go_TopRank;
  RECORD_FIELDS(label_Name, label_Stack, label_TopRank, texture_Trophy, texture_Mask, go_TopRank)
};
