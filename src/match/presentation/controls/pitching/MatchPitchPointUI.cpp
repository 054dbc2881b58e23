/*
 * Places the aim and the catcher's mark on the screen and turns the aim back into a point of the
 * match. The interface's position is the only record of the aim, so whatever moves
 * `object_MainPoint` changes where the pitch goes.
 */
#include "match/presentation/controls/pitching/MatchPitchPointUI.h"

#include "match/core/GameUtil.h"
#include "match/presentation/controls/MatchStrikeZoneUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MatchPitchPointUI)

void MatchPitchPointUI::CurveDirs::Set(int count, int turn) const {
  constexpr int kTurns = 8, kDegreesPerTurn = 45, kTurnOfDown = 5;
  object_Group->SetActive(true);
  for (int i = 0; i < Count(sprite_Arrows); ++i) UIUtil::SetActive(sprite_Arrows[i], i < count);
  // The arrows point down at angle 0. Turn 1 gives (5 - 1) * 45 = 180 degrees, which is up, and
  // turn 3 gives 90, which is right. A turn outside 1 to 8 keeps the old angle.
  if (turn >= 1 && turn <= kTurns) object_Group->SetAngles({0, 0, (kTurnOfDown - turn) * kDegreesPerTurn});
}

void MatchPitchPointUI::Describe(Fields& f) { FIELDS(object_MainPoint, object_CatcherLead, object_MainDirs); }

void MatchPitchPointUI::OnEnter(StateType state) {
  // `MatchPitcherUI` shows the aim once a pitch is chosen.
  SetActive(false);
  if (state == StateType::PitchAndSteal) MatchStrikeZoneUI::CenterOnZone(object());
}

void MatchPitchPointUI::SetCatcherLead(Vec3 worldPoint) {
  Vec3 place = Match::GameUtil::WorldToUIWorld(worldPoint);
  object_MainPoint->SetPosition(place);
  object_CatcherLead->SetPosition(place);
  SetCatcherLeadActive(true);
}

void MatchPitchPointUI::OnSelectedPitchType(PitchType slot) {
  uint8_t turn = 0, count = 0;
  Match::GameUtil::GetPitchDirIndicatorsData(slot, turn, count);
  object_MainDirs.Set(count, turn);
}

Vec2 MatchPitchPointUI::pitchingPosition() const {
  return Match::GameUtil::UIWorldToWorld(object_MainPoint->position());
}
