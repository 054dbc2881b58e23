#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Picture;

/// The uniform that a team wears, and its buff.
class UniformInfoItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows the club's own uniform if `uniformItemID` isn't a uniform.
  void Apply(int teamID, int uniformItemID);

 private:
  Ref<Label> label_UniformName, label_StatName, label_StatValue;
  Ref<Picture> texture_UniformIcon;
};
