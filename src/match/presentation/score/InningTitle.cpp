/*
 * Writes an inning's number and shows the arrow for its half, either for a given half-inning or
 * for the one that follows a score.
 */
#include "match/presentation/score/InningTitle.h"

#include "engine/scene/FieldList.h"
#include "match/core/GameScore.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "ui/screens/UIUtil.h"

using enum Match::InningType;

void InningTitle::Describe(Fields& f) { FIELDS(label_Inning, sprite_TopInning, sprite_BotInning); }

void InningTitle::Apply(int inning, Match::InningType half) const {
  UIUtil::SetLabel(label_Inning, Match::TeamDisplay::InningName(inning));
  UIUtil::SetActive(sprite_TopInning, half == Top);
  UIUtil::SetActive(sprite_BotInning, half == Bottom);
}

void InningTitle::ApplyNext(const Match::GameScore& score) const {
  // The number rises only after a bottom half: top of 5 leads to bottom of 5, bottom of 5 to top
  // of 6.
  score.inningType == Top ? Apply(score.inning, Bottom) : Apply(score.inning + 1, Top);
}
