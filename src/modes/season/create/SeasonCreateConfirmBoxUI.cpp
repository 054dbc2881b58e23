/*
 * Open brings up the box, fills it for the level and then stores the caller's onOk. The advice
 * comes from the gap between two grades, that of the team's power and that of the power
 * recommended for the level, not from the powers themselves.
 */
#include "modes/season/create/SeasonCreateConfirmBoxUI.h"

#include "cards/rosters/Roster.h"
#include "engine/scene/FieldList.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "modes/season/create/SeasonRewardInfoUI.h"
#include "modes/season/widgets/SeasonCaptions.h"
#include "team/roster/ManagePowerRankingTBL.h"
#include "team/roster/RosterUtility.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonCreateConfirmBoxUI", SeasonCreateConfirmBoxUI)

Ref<SeasonCreateConfirmBoxUI> SeasonCreateConfirmBoxUI::Open(int level, Callback<> onOk) {
  auto box =
      MainUI::ActiveUI<SeasonCreateConfirmBoxUI>(UI::SeasonCreateConfirmBoxUI, "Season/SeasonCreateConfirmBoxUI");
  // If the box doesn't come up, the caller gets an empty Ref and onOk is dropped.
  if (!box) return {};
  box->Apply(level);
  box->onOk = std::move(onOk);
  return box;
}

StringId SeasonCreateConfirmBoxUI::Recommendation(int teamPower, int recommendTeamPower) {
  constexpr StringId kStronger{911245}, kSuits{911243}, kALittleWeak{911242}, kFarTooWeak{911241};
  auto grade = [](int power) { return ToInt(ManagePowerRankingTBL::GetGrade(PowerRankingType::All, power)); };
  // Positive if the team is below the recommended grade. With a recommended grade of 5, a team at
  // 4 gives 1, a little weak; at 3 it gives 2, far too weak; at 6 it gives -1, stronger.
  int gradesShort = grade(recommendTeamPower) - grade(teamPower);
  if (gradesShort < 0) return kStronger;
  if (gradesShort == 0) return kSuits;
  return gradesShort == 1 ? kALittleWeak : kFarTooWeak;
}

void SeasonCreateConfirmBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_LevelName, label_GameCountValue, label_RecommendNoti, uiRewardInfo);
  METHOD(OnOk);
}

void SeasonCreateConfirmBoxUI::Apply(int level) {
  uiRewardInfo->Apply(level);
  const SeasonSettingDifficult* row = SeasonSettingDifficultTBL::Find(level);
  UIUtil::SetLabel(label_LevelName, Season::Captions::LevelName(level));
  UIUtil::SetLabel(label_GameCountValue, Season::Captions::LevelLength(level));
  int teamPower = Manage::Utility::GetTeamPower(Roster::defRosterNo, true);
  // A level without a table row has no recommended power to compare with, so the label is left as
  // it is.
  if (row) UIUtil::SetLabel(label_RecommendNoti, Recommendation(teamPower, row->recommendTeamPower));
}
