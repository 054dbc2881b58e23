/*
 * Fills one column of a line score, with texts, numbers or the runs of an inning. The text
 * overload does the writing and the others convert their values for it. HasBegun decides between
 * runs and a dash, and in GameScoreBoardItemUI also the colours, so text and colour agree.
 */
#include "match/presentation/score/MatchScoreBoardItemUI.h"

#include "engine/scene/FieldList.h"
#include "match/core/GameScore.h"
#include "ui/screens/UIUtil.h"

using enum Match::InningType;

COMPONENT(MatchScoreBoardItemUI)
TEMPLATE("GamePlay/Item/InningColumn", GameScoreBoardItemUI)

namespace {

bool HasBegun(const Match::GameScore& score, int inning, Match::InningType half) {
  // Pairs compare the inning first and the half second, which needs Top to order before Bottom.
  // With the score at the top of 5, (4, Bottom) and (5, Top) have begun, but (5, Bottom) has not.
  return std::pair(inning, half) <= std::pair(score.inning, score.inningType);
}

}  // namespace

void MatchScoreBoardItemUI::Describe(Fields& f) { FIELDS(label_Title, label_TopValue, label_BotValue); }

void MatchScoreBoardItemUI::Apply(const Text& title, const Text& topValue, const Text& botValue) {
  UIUtil::SetLabel(label_Title, title);
  UIUtil::SetLabel(label_TopValue, topValue);
  UIUtil::SetLabel(label_BotValue, botValue);
}

void MatchScoreBoardItemUI::Apply(const Text& title, int topValue, int botValue) {
  Apply(title, std::to_string(topValue), std::to_string(botValue));
}

void MatchScoreBoardItemUI::Apply(const Match::GameScore& score, int inning) {
  auto runs = [&](Match::InningType half) {
    // The score is asked only for halves that have begun.
    return HasBegun(score, inning, half) ? std::to_string(score.GetInningScore(inning, half)) : "-";
  };
  Apply(std::to_string(inning), runs(Top), runs(Bottom));
}

void GameScoreBoardItemUI::Describe(Fields& f) {
  MatchScoreBoardItemUI::Describe(f);
  FIELDS(color_GainScore, color_NoneScore, color_PassGame, color_NoneGame, color_NoneGameScore);
}

void GameScoreBoardItemUI::Apply(const Match::GameScore& score, int inning) {
  MatchScoreBoardItemUI::Apply(score, inning);
  auto colorOf = [&](Match::InningType half) {
    if (!HasBegun(score, inning, half)) return color_NoneGameScore;
    // A half that has begun without runs shows 0 in color_NoneScore, distinct from the dash of one
    // still to come.
    return score.GetInningScore(inning, half) > 0 ? color_GainScore : color_NoneScore;
  };
  // The title goes by the top half, because an inning begins with it.
  UIUtil::SetColor(label_Title, HasBegun(score, inning, Top) ? color_PassGame : color_NoneGame);
  UIUtil::SetColor(label_TopValue, colorOf(Top));
  UIUtil::SetColor(label_BotValue, colorOf(Bottom));
}
