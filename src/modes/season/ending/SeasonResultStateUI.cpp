/*
 * Fills the home screen's panel for a completed stage: it sets up the bars, writes the caption and
 * picks a club emblem. It reads everything from `SeasonManager` on each `Apply` and keeps no state
 * of its own.
 */
#include "modes/season/ending/SeasonResultStateUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/widgets/SeasonCaptions.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonResultStateUI)

using namespace Manage::Utility;

void SeasonResultStateUI::Describe(Fields& f) { FIELDS(label_Desc, texture_TeamLogo); }

void SeasonResultStateUI::Apply() {
  constexpr StringId kStageComplete{911045}, kRegularSeason{900422};
  MainBottomUI::SetQuickBtnLock(false);
  MainTopUI::SetTopRightGroup(false);
  MainTopUI::SetGuideButton(false);
  UIUtil::SetLabel(label_Desc, GetStringFormat(kStageComplete, GetString(kRegularSeason)));

  const SeasonManager& season = SeasonManager::Inst();
  int champion = season.postSeason.GetTeamIDByResult(SeasonSeries::PostSeason_S, 1, true);
  // While the result of the pennant race is current, the emblem is that of the user's club;
  // otherwise it is that of the post-season's winner.
  int shown = season.seasonInfo.isPennantRaceResult() ? season.userTeamID() : champion;
  UIUtil::SetTexture(texture_TeamLogo, Season::Captions::ClubEmblem(shown));
}
