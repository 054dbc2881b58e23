#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Picture;

/// The uniform that a team wears, and what it does for the team.
class UniformInfoItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Without such an item the team wears its club's own.
  void Apply(int teamID, int uniformItemID);

 private:
  Ref<Label> label_UniformName, label_StatName, label_StatValue;
  Ref<Picture> texture_UniformIcon;
};
