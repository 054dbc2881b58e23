/*
 * Fills a screen's league widgets from a league number and a division number.
 */
#include "team/create/LeagueLook.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

using namespace Manage::Utility;

void LeagueLook::Describe(Fields& f) { FIELDS(texture_League, sprite_LeagueColor, label_League, label_Division); }

void LeagueLook::ApplyLeagueUI(int league, int division) {
  constexpr StringId kSunrise{920001}, kSunset{920002}, kDivision{920079};
  // Only `kLeagueEL` is tested, so any other number is shown as the WL league, in its emblem, name
  // and colour alike.
  bool isEL = league == kLeagueEL;
  UIUtil::SetTexture(texture_League, GetTeamEmblemTexture(isEL ? "EL_256x256" : "WL_256x256"));
  UIUtil::SetLabel(label_League, isEL ? kSunrise : kSunset);
  UIUtil::SetColor(sprite_LeagueColor, ContentsColorTBL::GetColor(isEL ? 14 : 19));
  // The division's name is put into a text template.
  UIUtil::SetLabel(label_Division, GetStringFormat(kDivision, GetDivisionString(division)));
}
