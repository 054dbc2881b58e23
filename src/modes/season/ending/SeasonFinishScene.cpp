#include "modes/season/ending/SeasonFinishScene.h"

#include "app/frame/Assert.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/messages/PostSeasonMessages.h"
#include "modes/season/postseason/PlayOut.h"
#include "modes/season/scene/SeasonScene.h"
#include "ui/boxes/MessageUI.h"

using enum SeasonSeries;

static void Tell(StringId textID) { MessageUI::Active(textID, {.activeTime = 3}); }

void SeasonFinishScene::Enter() {
  constexpr int kLostWildCard = 911137;  // 911138 and 911139 are for a defeat in the later stages.
  constexpr StringId kWonFinal{911140}, kLostFinal{911141}, kSeasonEndsHere{911136};
  SeasonSubScene::Enter();
  int rank = seasonMgr().seasonInfo.seriesRank;
  switch (SeasonSeries stage = seasonMgr().seriesType()) {
    case PostSeason_C:
    case PostSeason_B:
    case PostSeason_A:
      Tell(StringId{kLostWildCard + ToInt(stage) - ToInt(PostSeason_C)});
      return OnFinishPostSeason();
    case PostSeason_S:
      if (rank != kChampionRank && rank != ToInt(PostSeason_S)) break;
      Tell(rank == kChampionRank ? kWonFinal : kLostFinal);
      return OnFinishPostSeason();
    case SeriesResult:
      return OnFinishPostSeason();
    case SeasonResult:
      if (seasonMgr().seasonLevel() > 1) Tell(kSeasonEndsHere);
      return scene.Go(Type::SeasonResult);
    default:
      break;
  }
  LogMistake();
  SeasonScene::GiveUp();
}

void SeasonFinishScene::OnFinishPostSeason() {
  SeasonManager& season = seasonMgr();
  App::Utility::Assert(season.isValid());
  if (!season.postSeason.isValid) {
    season.teamRanking.ApplyUniqueRank();
    season.Reset(PostSeason_C, 0, SeasonMatchStatus::Waiting);
    if (!season.ApplyPostSeason()) LogMistake();
  }
  for (SeasonSeries stage : {PostSeason_C, PostSeason_B, PostSeason_A, PostSeason_S})
    if (!OnResultSeries(stage)) LogMistake();
  OnSeasonResult();
}

bool SeasonFinishScene::OnResultSeries(SeasonSeries type) {
  const Season::PostSeason& bracket = seasonMgr().postSeason;
  if (bracket.IsSeriesEnding(type)) return bracket.isValid;
  return (bracket.IsSeriesEnable(type) || seasonMgr().ApplyNextSeries(type)) && Season::Utility::PlayOutStage(type);
}

void SeasonFinishScene::OnSeasonResult() {
  SeasonManager& season = seasonMgr();
  Ptr<Season::Team> champion = season.teamMgr.FindTeam(season.postSeason.GetTeamIDByResult(PostSeason_S, 1, true));
  if (!season.leaders.playerAwardMgr.ApplyFinalSerisMVP(champion.get()))
    Log::Warning("[SEASON] ({0}) ApplyFinalSerisMVP is failed!", season.seasonYear());
  season.Reset(SeriesResult, 0, SeasonMatchStatus::Waiting);
  SeasonScene::Insist(Net::GProtocol::OnSend_R_SEASON_POSTSEASON_REWARD());
}
