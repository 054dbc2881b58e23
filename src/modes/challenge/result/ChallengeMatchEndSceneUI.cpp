#include "modes/challenge/result/ChallengeMatchEndSceneUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "match/core/DataManager.h"
#include "match/core/GameResult.h"
#include "match/core/TeamManager.h"
#include "match/modules/results/GameReward.h"
#include "match/presentation/score/MatchScoreBoardUI.h"
#include "modes/challenge/ChallengeManager.h"
#include "modes/challenge/ChallengeTexts.h"
#include "modes/results/MatchResultBoardUI.h"
#include "modes/results/MatchResultPitcherUI.h"
#include "modes/results/MatchResultTeamRecUI.h"
#include "modes/results/MatchTopTitleUI.h"
#include "modes/results/rewards/MatchRewardViewFrameUI.h"

TEMPLATE("Challenge/ChallengeMatchEndSceneUI", ChallengeMatchEndSceneUI)

constexpr StringId kHighlights{911315}, kForTheResult{911317}, kForThePlay{910918};

void ChallengeMatchEndSceneUI::Describe(Fields& f) {
  MatchResultGroupUI::Describe(f);
  FIELDS(uiTitle, go_ResultView, go_RewardView, go_Effect, uiRewardResult, uiRewardMatch);
  METHOD(OnClickGameRecord);
  METHOD(OnClickNext);
}

void ChallengeMatchEndSceneUI::ShowPage(const Ref<Object>& page) {
  go_ResultView->SetActive(page == go_ResultView);
  go_RewardView->SetActive(page == go_RewardView);
  const ChallengeManager& challengeMgr = ChallengeManager::Inst();
  uiTitle->ApplyMainTitle(Text(Challenge::kMatchTitle).str(), {});
  uiTitle->ApplySubTitle(challengeMgr.selListInfo ? challengeMgr.selListInfo->GetRankString() : "",
                         Text(WayOfPlaying(challengeMgr.playType)).str());
}

void ChallengeMatchEndSceneUI::ActiveResultView() {
  ShowPage(go_ResultView);
  const Match::DataManager& match = ChallengeManager::matchDataMgr();
  const Match::GameResult& result = *match.gameResult;
  auto user = match.teamMgr->awayTeam(), computer = match.teamMgr->homeTeam();
  if (!user || !computer) return Log::Error("Match.DataManager is NULL !!!!!!!!!!!!!");
  groupResultBoard.uiObject->Apply(*user, *computer, *result.gameScore);
  groupScoreBoard.uiObject->Apply(*user, *computer, *result.gameScore);
  groupPitcherRec.uiObject->Apply(result, false);
  groupMyTeamRec.uiObject->Apply(kHighlights, *result.awayTeamRecord);
  go_Effect->SetActive(result.awayDeltaScore() > 0);
}

void ChallengeMatchEndSceneUI::ActiveRewardView() {
  ShowPage(go_RewardView);
  const Match::GameReward& reward = *ChallengeManager::matchDataMgr().gameReward;
  uiRewardResult->ApplyGold({.title = kForTheResult, .premiumValue = reward.buffEffectValue}, reward.matchPoint);
  uiRewardMatch->ApplyGold(
      {.title = kForThePlay, .premiumValue = reward.buffEffectValue, .isMyplayerBuff = reward.buffMyPReward},
      reward.activePoint);
}

void ChallengeMatchEndSceneUI::OnClickGameRecord() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ActiveRewardView();
}

void ChallengeMatchEndSceneUI::OnClickNext() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onLeave();
}
