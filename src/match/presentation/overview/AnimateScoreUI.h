#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "ui/screens/UIBase.h"

namespace GameUI {

/// A score whose digits roll over when it changes.
class AnimateScoreUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  using UIBase::Init;
  /// Shows the score at once, without a roll.
  void Init(int score);
  void Apply(int score);

  int currScore = 0, prevScore = 0;

 private:
  struct AnimateScoreItem {
    Ref<Object> gameObject;
    /// The digit that rolls out, the one that rolls in, and its glow.
    Ref<Label> label_Pre, label_Cur, label_Eff;
    /// The x position of this digit in a score of one digit, in one of two digits, and so on.
    std::vector<float> float_Position;
    RECORD_FIELDS(gameObject, label_Pre, label_Cur, label_Eff, float_Position)
  };

  /// The rolling animation calls this when the new digits are to appear.
  void OnAnimationEvent();
  void Reposition();

  /// The digits, from the units up.
  std::vector<AnimateScoreItem> item_Score;
};

}  // namespace GameUI
