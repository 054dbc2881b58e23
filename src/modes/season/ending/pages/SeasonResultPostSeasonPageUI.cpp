/*
 * Presents the outcome of the post-season: the bracket, the stage the user reached, and the
 * reward. `ApplyResult` fills these from `SeasonManager` on every visit, and for a champion it
 * also starts the celebration through `Celebrate`. `OnCelebrated`, registered as an event for the
 * template, later removes the celebration's overlay but leaves the confetti on.
 */
#include "modes/season/ending/pages/SeasonResultPostSeasonPageUI.h"

#include "app/sound/AppSound.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"
#include "modes/season/postseason/SeasonResultPostSeasonTournamentUI.h"
#include "modes/season/rewards/RewardUtility.h"
#include "modes/season/tables/SeasonPostSeasonRewardTBL.h"
#include "modes/season/widgets/SeasonCaptions.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonResultPostSeasonPageUI", SeasonResultPostSeasonPageUI)

void SeasonResultPostSeasonPageUI::Describe(Fields& f) {
  SeasonResultPageUI::Describe(f);
  FIELDS(uiTournamentInfo, label_UserAwardRankDesc, label_RankResultDesc, uxRewardItems, go_Celebration, go_Confetti,
         texture_Champion, label_Champion);
  METHOD(OnCelebrated);
}

void SeasonResultPostSeasonPageUI::ApplyResult() {
  constexpr StringId kResults{911117}, kTitleIsYours{911148}, kWellFought{911149};
  SetTitlebarInfo(kResults);
  const SeasonManager& season = SeasonManager::Inst();
  uiTournamentInfo->Apply(season.postSeason);

  int rank = season.seasonInfo.seriesRank;
  // `seriesRank` says how far the club came, and the league is passed along because the name of
  // the result depends on both.
  UIUtil::SetLabel(label_UserAwardRankDesc,
                   Season::App::Utility::GetPostSeasonSeriseResultName(rank, season.userTeamLeague()));
  UIUtil::SetLabel(label_RankResultDesc, rank == kChampionRank ? kTitleIsYours : kWellFought);
  std::optional<int> result = Season::Utility::CheckPostSeasonResultTBLIndex();
  // A reward takes both a result index and a table row for it at this level. If either is missing,
  // `uxRewardItems` isn't touched.
  if (auto* row = result ? SeasonPostSeasonRewardTBL::GetData(*result, season.seasonLevel()) : nullptr)
    uxRewardItems->Apply(row->rewardItems);
  // Only once: the back key may lead here again.
  if (rank == kChampionRank && !go_Confetti->activeSelf()) Celebrate();
}

void SeasonResultPostSeasonPageUI::Celebrate() {
  int teamID = SeasonManager::Inst().userTeamID();
  UIUtil::SetTexture(texture_Champion, Season::Captions::ClubEmblem(teamID));
  UIUtil::SetLabel(label_Champion,
                   Manage::Utility::GetTeamNameFromID(teamID, UnitEnum::Language::Korean, UnitEnum::Length::Full));
  go_Celebration->SetActive(true);
  // The confetti is also the mark that the celebration has been started: `ApplyResult` checks it,
  // so switching it off elsewhere would let the celebration play again.
  go_Confetti->SetActive(true);
  AppSound::PlayUISound(UIEffectSound::Celebrate);
}

// Hides only the overlay, to uncover the page. The confetti has to stay active for the check in
// `ApplyResult`.
void SeasonResultPostSeasonPageUI::OnCelebrated() { go_Celebration->SetActive(false); }
