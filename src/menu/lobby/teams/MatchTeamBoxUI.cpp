#include "menu/lobby/teams/MatchTeamBoxUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "menu/lobby/teams/MatchTeamBoxItemUI.h"
#include "modes/season/schedule/MatchInfo.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonProgressBoxUI/MatchTeamBoxUI", MatchTeamBoxUI)

using namespace Manage::Utility;

namespace {

enum Caption { kAwaySide, kAwayClub, kScore, kHomeClub, kHomeSide, kClose };

std::string SeriesName() {
  const SeasonManager& season = SeasonManager::Inst();
  return season.isPennantRace() ? GetString(900422) : Season::App::Utility::GetUserSeriesName(season.seriesType());
}

}  // namespace

void MatchTeamBoxUI::Open(const std::vector<Season::MatchInfo>& matchinfo) {
  auto box = MainUI::ActiveUI<MatchTeamBoxUI>(UI::MatchTeamBox, "Season/SeasonProgressBoxUI/MatchTeamBoxUI");
  if (box) box->Apply(matchinfo);
}

void MatchTeamBoxUI::Describe(Fields& f) {
  FIELD(label);
  FIELD(label_count);
  FIELD(label_title);
  FIELD(scrool);
  FIELD(grid);
  FIELD(pool);
  METHOD(OnClick_Close);
}

void MatchTeamBoxUI::OnCreate() {
  UIUtil::SetLabel(label[kAwayClub], StringId{925804});
  UIUtil::SetLabel(label[kScore], StringId{911512});
  UIUtil::SetLabel(label[kHomeClub], StringId{925804});
  UIUtil::SetLabel(label[kClose], StringId{900081});
}

void MatchTeamBoxUI::Apply(const std::vector<Season::MatchInfo>& matchinfo) {
  UIUtil::SetLabel(label_count, matchinfo.empty() ? "" : GetStringFormat(911021, matchinfo.front().roundNumber));
  UIUtil::SetLabel(label_title, SeriesName());
  pool->Remove(grid->object());
  for (const Season::MatchInfo& match : matchinfo)
    pool->AddChild(grid->object())->Get<MatchTeamBoxItemUI>()->Apply(match);
  SetTopBarInfoBySchedule(!matchinfo.empty() && matchinfo.front().isMatchEnd);
  grid->Reposition();
  scrool->ResetPosition();
}

void MatchTeamBoxUI::SetTopBarInfoBySchedule(bool isMatchEnd) {
  for (Caption side : {kAwaySide, kHomeSide}) UIUtil::SetLabel(label[side], StringId{isMatchEnd ? 910010 : 912037});
}

bool MatchTeamBoxUI::Shuts() {
  OnClick_Close();
  return true;
}

void MatchTeamBoxUI::OnClick_Close() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetActive(false);
}
