/*
 * Creates, starts and clears the panels of a result screen. Init and Clear both walk the one list
 * in ForEachGroup, so a new panel needs an entry there as well as in Describe.
 */
#include "modes/results/MatchResultGroupUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "match/presentation/score/MatchScoreBoardUI.h"
#include "modes/results/MatchResultBoardUI.h"
#include "modes/results/MatchResultPitcherUI.h"
#include "modes/results/MatchResultTeamRecUI.h"
#include "modes/versus/result/MatchResultVsEffGradeUI.h"
#include "modes/versus/result/MatchResultVsGradeUI.h"
#include "modes/versus/result/MatchResultVsPointGradeUI.h"

COMPONENT(MatchResultGroupUI)

void MatchResultGroupUI::Describe(Fields& f) {
  FIELDS(groupResultBoard, groupScoreBoard, groupPitcherRec, groupMyTeamRec, groupVersusGrade, groupVersusEffGrade,
         groupVersusPointGrade);
}

void MatchResultGroupUI::ForEachGroup(auto visit) {
  visit(groupResultBoard, "Match/MatchResultBoardUI");
  visit(groupScoreBoard, "Match/MatchScoreBoardUI");
  visit(groupPitcherRec, "Match/MatchResultPitcherUI");
  visit(groupMyTeamRec, "Match/MatchResultTeamRecUI");
  visit(groupVersusGrade, "Match/MatchResultVsGradeUI");
  visit(groupVersusEffGrade, "Match/MatchResultVsEffGradeUI");
  visit(groupVersusPointGrade, "Match/MatchResultVsPointGradeUI");
}

void MatchResultGroupUI::Init() {
  // The lambda names T so that LoadTemplate gets the panel type from the holder itself.
  ForEachGroup([]<class T>(UIAttach<T>& group, const char* path) {
    // Without a root object the layout has no place for the panel, so nothing is loaded. A
    // template that is already set is kept.
    if (group.root_object && !group.template_object) group.template_object = LoadTemplate<T>(path);
    group.Init();
  });
}

void MatchResultGroupUI::Clear() {
  ForEachGroup([](auto& group, const char*) { group.Clear(); });
}
