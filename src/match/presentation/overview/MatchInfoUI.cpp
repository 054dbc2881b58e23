#include "match/presentation/overview/MatchInfoUI.h"

#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "match/core/GameModeInfo.h"
#include "ui/screens/UIUtil.h"

namespace GameUI {

TEMPLATE("GamePlay/Overview/MatchInfoUI", MatchInfoUI)

void MatchInfoUI::Describe(Fields& f) { FIELDS(label_ModeInfo, label_StadiumName, label_AwayValue, label_HomeValue); }

void MatchInfoUI::Apply(const Match::GameModeInfo* modeInfo, int stadiumId) {
  if (!modeInfo) return;
  UIUtil::SetLabel(label_StadiumName, Manage::Utility::GetStadiumName(stadiumId));
  UIUtil::SetLabel(label_ModeInfo, modeInfo->modeString());
  UIUtil::SetLabel(label_AwayValue, modeInfo->awayString());
  UIUtil::SetLabel(label_HomeValue, modeInfo->homeString());
}

}  // namespace GameUI
