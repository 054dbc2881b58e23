/*
 * Looks up the round from which the current stage can be played out and sends the simulation
 * request for it; a stage without such a round is logged and the scene given up.
 */
#include "modes/season/postseason/SeriesFinishScene.h"

#include "app/frame/Assert.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/messages/PostSeasonMessages.h"
#include "modes/season/postseason/PlayOut.h"
#include "modes/season/scene/SeasonScene.h"

void SeriesFinishScene::Enter() {
  SeasonSubScene::Enter();
  SeasonSeries stage = seasonMgr().seriesType();
  if (std::optional<int> firstRound = Season::Utility::PlayOutStage(stage))
    return SeasonScene::Insist(Net::GProtocol::OnSend_R_SEASON_POSTSEASON_SIMULATION(stage, *firstRound));
  LogMistake(Format("{0}", stage));
  SeasonScene::GiveUp();
}
