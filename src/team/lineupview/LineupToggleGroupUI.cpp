/*
 * Sets the tabs of a lineup view to match its state: pitchers or batters, and which batting order
 * is shown.
 */
#include "team/lineupview/LineupToggleGroupUI.h"

#include "app/frame/Config.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "team/roster/LineupBoxSetInfo.h"
#include "ui/screens/UIUtil.h"

void LineupToggleGroupUI::Describe(Fields& f) { FIELDS(toggle_Pitcher, toggle_Batter, toggle_DHo, toggle_DHx); }

void LineupToggleGroupUI::Apply(const LineupBoxSetInfo& setInfo) {
  bool isPitcher = setInfo.isPitcherType();
  toggle_Pitcher->SetQuietly(isPitcher);
  toggle_Batter->SetQuietly(!isPitcher);
  // The batting order tabs appear just for batters, and then only if the configuration allows an
  // order without a designated hitter.
  for (const auto& toggle : {toggle_DHo, toggle_DHx}) UIUtil::SetActive(toggle, !isPitcher && Config::isWithoutDH);
  SetToggleDH(setInfo.isDH());
}

void LineupToggleGroupUI::SetToggleDH(bool isDH) {
  if (toggle_DHo) toggle_DHo->SetQuietly(isDH);
  if (toggle_DHx) toggle_DHx->SetQuietly(!isDH);
}
