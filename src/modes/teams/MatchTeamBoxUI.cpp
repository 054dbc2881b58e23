#include "modes/teams/MatchTeamBoxUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"
#include "modes/season/schedule/MatchInfo.h"
#include "modes/teams/MatchTeamBoxItemUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonProgressBoxUI/MatchTeamBoxUI", MatchTeamBoxUI)

using namespace Manage::Utility;

namespace {

enum Caption { kAwaySide, kAwayClub, kScore, kHomeClub, kHomeSide, kClose };

std::string SeriesName() {
  constexpr StringId kRegularSeason{900422};
  const SeasonManager& season = SeasonManager::Inst();
  return season.isPennantRace() ? GetString(kRegularSeason)
                                : Season::App::Utility::GetUserSeriesName(season.seriesType());
}

}  // namespace

void MatchTeamBoxUI::Open(const std::vector<Season::MatchInfo>& matchinfo) {
  auto box = MainUI::ActiveUI<MatchTeamBoxUI>(UI::MatchTeamBox, "Season/SeasonProgressBoxUI/MatchTeamBoxUI");
  if (box) box->Apply(matchinfo);
}

void MatchTeamBoxUI::Describe(Fields& f) {
  FIELDS(label, label_count, label_title, scrool, grid, pool);
  METHOD(OnClick_Close);
}

void MatchTeamBoxUI::OnCreate() {
  constexpr StringId kClub{925804}, kScoreText{911512}, kOk{900081};
  UIUtil::SetLabel(label[kAwayClub], kClub);
  UIUtil::SetLabel(label[kScore], kScoreText);
  UIUtil::SetLabel(label[kHomeClub], kClub);
  UIUtil::SetLabel(label[kClose], kOk);
}

void MatchTeamBoxUI::Apply(const std::vector<Season::MatchInfo>& matchinfo) {
  constexpr StringId kDay{911021};
  UIUtil::SetLabel(label_count, matchinfo.empty() ? "" : GetStringFormat(kDay, matchinfo.front().roundNumber));
  UIUtil::SetLabel(label_title, SeriesName());
  pool->Remove(grid->object());
  for (const Season::MatchInfo& match : matchinfo)
    pool->AddChild(grid->object())->Get<MatchTeamBoxItemUI>()->Apply(match);
  SetTopBarInfoBySchedule(!matchinfo.empty() && matchinfo.front().isMatchEnd);
  grid->Reposition();
  scrool->ResetPosition();
}

void MatchTeamBoxUI::SetTopBarInfoBySchedule(bool isMatchEnd) {
  constexpr StringId kPitcher{910010}, kTeam{912037};
  for (Caption side : {kAwaySide, kHomeSide}) UIUtil::SetLabel(label[side], isMatchEnd ? kPitcher : kTeam);
}

bool MatchTeamBoxUI::Shuts() {
  OnClick_Close();
  return true;
}

void MatchTeamBoxUI::OnClick_Close() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetActive(false);
}
