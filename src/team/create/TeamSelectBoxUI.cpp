/*
 * Shows a club's logo and colour in a popup and hands the user's answer back together with the
 * club's number. Open passes both the club and the callback to the box, and agreeing or closing
 * ends in Answer.
 */
#include "team/create/TeamSelectBoxUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamListTBL.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamCreate/TeamSelectBoxUI", TeamSelectBoxUI)

Ref<TeamSelectBoxUI> TeamSelectBoxUI::Open(int teamNo, OnAnswer onAnswer) {
  auto box = MainUI::ActiveUI<TeamSelectBoxUI>(UI::TeamSelectBoxUI, "TeamCreate/TeamSelectBoxUI");
  if (box) box->Apply(teamNo, std::move(onAnswer));
  return box;
}

void TeamSelectBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(sprite_logo, sprite_Teamcolor);
  METHOD(OnOk);
}

void TeamSelectBoxUI::Apply(int club, OnAnswer onAnswer) {
  using namespace Manage::Utility;
  // Stored before the lookup, so that Answer has its number and callback even if the club has no
  // row.
  teamNo = club;
  onAnswer_ = std::move(onAnswer);
  const TeamListData* team = TeamListTBL::GetData(GetTeamIDFromTeamNO(teamNo));
  if (!team) return;
  UIUtil::SetSprite(GetTeamSymbolAtlas_64(sprite_logo), team->teamLogo_Temp01);
  UIUtil::SetColor(sprite_Teamcolor, GetTeamSymbolColor(teamNo));
}

void TeamSelectBoxUI::Answer(bool isOk) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Hidden before the callback runs, so a callback that opens this box again does not find it
  // closed afterwards.
  SetActive(false);
  onAnswer_(teamNo, isOk);
}
