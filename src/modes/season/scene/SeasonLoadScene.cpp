/*
 * Sends the request for whichever piece of the season the status names. The status isn't moved on
 * here, so entering again with the same status repeats the same request.
 */
#include "modes/season/scene/SeasonLoadScene.h"

#include "app/frame/Assert.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/messages/PostSeasonMessages.h"
#include "modes/season/messages/SeasonInfoMessages.h"
#include "modes/season/messages/SeasonRecordMessages.h"
#include "modes/season/scene/SeasonScene.h"

void SeasonLoadScene::Enter() {
  SeasonSubScene::Enter();
  switch (seasonMgr().status) {
    case SeasonStatus::Load_Info:
      return SeasonScene::Insist(Net::GProtocol::OnSend_R_SEASON_INFO());
    case SeasonStatus::Load_MyRecord:
      return SeasonScene::Insist(Net::GProtocol::OnSend_R_SEASON_RECORD_I());
    case SeasonStatus::Load_AIRecord:
      return SeasonScene::Insist(Net::GProtocol::OnSend_R_SEASON_RECORD_AI());
    case SeasonStatus::Load_Schedule:
      return LoadSchedule();
    default:
      return;
  }
}

void SeasonLoadScene::LoadSchedule() {
  using enum SeasonSeries;
  SeasonSeries series = seasonMgr().seriesType();
  // The pennant race needs nothing more from the server. False means that the season already
  // stands at the right round and only has to open it.
  if (series == PennantRace || series == PennantResult) return scene.OnNextRound(false);
  if (series >= PostSeason_C && series <= SeriesResult)
    return SeasonScene::Insist(Net::GProtocol::OnSend_R_SEASON_POSTSEASON_INFO());
  // Any other series has no schedule to load, so the season is given up.
  LogMistake(Format("{0}", series));
  SeasonScene::GiveUp();
}
