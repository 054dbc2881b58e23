/*
 * Shows the user's rank with its reward, and below it the table of one selected division. The tab
 * handlers all end in Choose, which stores the league and division and redraws; changing the
 * league starts again at division 1.
 */
#include "modes/season/progress/SeasonPennantRaceProgressRankUI.h"

#include "app/sound/AppSound.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/progress/SeasonTeamRankUI.h"
#include "modes/season/rewards/RewardUtility.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonProgressBoxUI/PennantRankUI_ForQSL", SeasonPennantRaceProgressRankUI)

void SeasonPennantRaceProgressRankUI::Describe(Fields& f) {
  FIELDS(label_myRank, uxRewardItems, TeamRankUI, toggle_LeagueBG, toggle_DivisionBG);
  METHOD(OnToggle_EL);
  METHOD(OnToggle_WL);
  METHOD(OnToggle_EAST);
  METHOD(OnToggle_CENTRAL);
  METHOD(OnToggle_WEST);
}

void SeasonPennantRaceProgressRankUI::Apply() {
  SeasonManager& season = SeasonManager::Inst();
  // Needs a user's team that has its rankInfo; both are dereferenced unchecked.
  const Season::TeamRankInfo& club = *season.userTeam()->rankInfo;
  UIUtil::SetLabel(label_myRank, std::to_string(club.ranking));
  uxRewardItems->Apply(Season::Utility::GetTeamRankReward(club.ranking, season.seasonLevel()));
  // Set directly instead of through Choose, which would play a sound and skip the redraw if the
  // pair had not changed.
  currSelLeague = club.league;
  currSelDivision = club.division;
  RefreshRankList();
}

void SeasonPennantRaceProgressRankUI::Choose(int league, int division) {
  if (league == currSelLeague && division == currSelDivision) return;
  AppSound::PlayUISound(UIEffectSound::Ok);
  currSelLeague = league;
  currSelDivision = division;
  RefreshRankList();
}

void SeasonPennantRaceProgressRankUI::RefreshRankList() {
  // Leagues and divisions count from 1 but the vectors from 0, so division 3 lights index 2.
  for (int i = 0; i < Count(toggle_LeagueBG); ++i) toggle_LeagueBG[i]->SetActive(i + 1 == currSelLeague);
  for (int i = 0; i < Count(toggle_DivisionBG); ++i) toggle_DivisionBG[i]->SetActive(i + 1 == currSelDivision);
  TeamRankUI->Apply(currSelLeague, currSelDivision);
}
