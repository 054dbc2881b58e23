/*
 * Fits the strike zone frame to the rectangle that GameUtil reports and decides in which states it
 * shows. Entering PitchAndSteal refits the frame and plays its clip from here; entering another
 * state jumps the clip to its end, so the frame stands finished. Refresh refits without touching
 * the clip, which lets the owner call it when the view changes.
 */
#include "match/presentation/controls/MatchStrikeZoneUI.h"

#include "engine/ui/ClipPlayer.h"
#include "match/core/GameManager.h"
#include "match/core/GameUtil.h"
#include "match/core/Team.h"
#include "match/presentation/controls/PitchCall.h"

COMPONENT(MatchStrikeZoneUI)

void MatchStrikeZoneUI::CenterOnZone(Object& object) {
  object.SetPosition({Match::GameUtil::GetStrikeZoneSize().center(), 0});
}

void MatchStrikeZoneUI::Describe(Fields& f) { FIELDS(sprite_StrikeZone, ani_StrikeZone); }

bool MatchStrikeZoneUI::IsShownIn(StateType state) const {
  using enum StateType;
  const Match::GameManager& match = gameMgr();
  switch (state) {
    case PitchAndSteal:
    case ThrowWait:
      return match.attackTeam->isMyTeam() || match.isCatcherLead();
    case ThrowStart:
      return match.isHomerun();
    case ThrowEnd:
      return match.isHomerun() || IsBallOrStrike(match.gameInfo.hitResult);
    default:
      // TurnEnd keeps a frame that is already up but does not bring back one that was hidden.
      return state == TurnEnd && isActive();
  }
}

void MatchStrikeZoneUI::OnEnter(StateType state) {
  PlayScreen::OnEnter(state);
  if (state != StateType::PitchAndSteal) return ani_StrikeZone->JumpToEnd();
  Refresh();
  ani_StrikeZone->Play();
}

void MatchStrikeZoneUI::Refresh() {
  sprite_StrikeZone->SetSize(glm::trunc(Match::GameUtil::GetStrikeZoneSize().size()));
  CenterOnZone(object());
}
