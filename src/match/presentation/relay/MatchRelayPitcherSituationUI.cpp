#include "match/presentation/relay/MatchRelayPitcherSituationUI.h"

#include "engine/ui/ClipPlayer.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/simulation/MatchPitcherSituationItem.h"

COMPONENT(MatchRelayPitcherSituationUI)

void MatchRelayPitcherSituationUI::Describe(Fields& f) { FIELDS(item_relayPitcher, animation, go_Away, go_Home); }

void MatchRelayPitcherSituationUI::Apply() {
  const Match::Player& pitcher = *gameMgr().defenseTeam->pitcher();
  item_relayPitcher->object().SetParent(gameMgr().defenseTeam == gameMgr().awayTeam ? go_Away : go_Home);
  item_relayPitcher->Apply(pitcher);

  StateType state = gameMgr().GetGameState();
  bool isFirstBatter = state == StateType::BatterAdmission && gameMgr().gameInfo.inning() == 1 &&
                       pitcher.pitcherRec()->GetRecord(PitcherRecord::Type::OpponentBat) == 0;
  if (isFirstBatter || state == StateType::ChangePlayer) animation->Play();
}
