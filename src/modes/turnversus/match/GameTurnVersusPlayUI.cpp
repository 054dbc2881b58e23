/*
 * Hosts the turn-versus screens during play and answers the server's message at the end of an
 * inning. Init loads the three screens and keeps the result screen at hand. The answer handler
 * takes the reward from the message, logs the turn, refreshes the money and opens that result
 * screen.
 */
#include "modes/turnversus/match/GameTurnVersusPlayUI.h"

#include "gamelog/LogSystem.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/TeamManager.h"
#include "match/presentation/hosts/GamePlaySceneUI.h"
#include "modes/play/GamePlayScene.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/match/GameTurnVersusResultUI.h"
#include "modes/turnversus/messages/TurnVersusMatchProtocol.h"
#include "ui/bars/MainTopUI.h"

TEMPLATE("GamePlay/TurnVersusPlayUI", GameTurnVersusPlayUI)

void GameTurnVersusPlayUI::Init() {
  MakeSlots(MatchUI::Max);
  LoadUI(MatchUI::Start, "StartUI");
  resultUI = LoadUI<GameTurnVersusResultUI>(MatchUI::Result, "ResultUI");
  LoadUI(MatchUI::TurnResult, "TurnResultUI");
}

bool GameTurnVersusPlayUI::IsShownIn(StateType state) const {
  // Relies on the order of the states: GameExit is the last one in which the screens show.
  return state <= StateType::GameExit && gameMgr().isTurnVersus();
}

static void TellLog(const Match::GameManager& game) {
  const Match::TeamManager& teams = *TurnVersusManager::matchDataMgr()->teamMgr;
  Ptr<Match::TeamInfo> user = teams.GetUserTeam(), opponent = teams.GetAITeam();
  if (!user || !opponent) return;
  const Match::GameInfo& info = game.gameInfo;
  int score = info.homeScore(), otherScore = info.awayScore();
  // The scores start as home and away. For an away user, home 3 and away 5 become score 5 and
  // otherScore 3.
  if (user->fieldType == Match::FieldType::Away) std::swap(score, otherScore);
  Log::LogSystem::OnSend_TuneVersusEnd_Log(user->teamName, opponent->teamName, opponent->teamPower(), info.inning(),
                                           ToInt(info.inningType()), score, otherScore);
}

SCENE_ANSWER(GamePlayScene, A_TURNVERSUS_MATCH_INNING_END) {
  auto reward = TurnVersusMatchProtocol::OnRecv_A_TURNVERSUS_MATCH_INNING_END(in);
  if (!reward) return;
  // Without a game manager only the log is skipped; the money and the result still follow.
  if (Match::Instance::gameMgr) TellLog(*Match::Instance::gameMgr);
  MainTopUI::RefreshMyMoney();
  if (auto screens = scene->sceneUI->Get<GameTurnVersusPlayUI>(MatchScreen::TurnVersusPlay))
    screens->resultUI->Open(*reward);
}
