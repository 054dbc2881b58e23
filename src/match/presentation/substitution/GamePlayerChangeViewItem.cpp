/*
 * Shows one change with both players and a single note on its purpose. The note takes one of three
 * forms: an exchange shows the two positions, a new runner shows his base, and anything else shows
 * a text. The conditions exclude each other, so one form is visible at a time.
 */
#include "match/presentation/substitution/GamePlayerChangeViewItem.h"

#include "cards/utility/PlayerUtility.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "engine/ui/Toggle.h"
#include "match/actors/Player.h"
#include "match/core/ChangeData.h"
#include "ui/screens/UIUtil.h"

using Manage::Utility::GetPositionNameENG;

TEMPLATE("GamePlay/Item/ChangeViewItem", GamePlayerChangeViewItem)

void GamePlayerChangeViewItem::Describe(Fields& f) {
  FIELDS(unit_OutPlayer, unit_InPlayer, sprite_OutBG, label_Position, item_PosChange, item_Runners, label_OutPos,
         label_InPos, toggle_Runners);
}

void GamePlayerChangeViewItem::Apply(const Match::ChangeViewData& change) {
  constexpr StringId kPinchHitter{910070}, kNewPitcher{910071};
  const Match::Player &in = *change.inPlayer, &out = *change.outPlayer;
  bool isExchange = change.changeType == Match::ChangeViewData::ChangeType::PositionChange;
  unit_OutPlayer->Apply(out.playerBase);
  unit_InPlayer->Apply(in.playerBase);
  UIUtil::SetColor(sprite_OutBG, isExchange ? UIColor(34, 93, 132) : UIColor(72, 50, 50));

  item_PosChange->SetActive(isExchange);
  UIUtil::SetLabel(label_OutPos, GetPositionNameENG(out.position()));
  UIUtil::SetLabel(label_InPos, GetPositionNameENG(in.position()));

  // A runner who comes in for another gives false for `isExchange` and true for `isRunner`, so
  // this item shows while the positions and the label are hidden.
  item_Runners->SetActive(!isExchange && in.isRunner());
  // Entry n of `kRunnerRoles` belongs to toggle n, so both must keep the same order; the toggle
  // whose role matches is switched on.
  for (int base = 0; base < Count(toggle_Runners); ++base)
    toggle_Runners[base]->Set(in.playerRole == Match::kRunnerRoles[base]);

  UIUtil::SetActive(label_Position, !isExchange && !in.isRunner());
  // The text is set even when the label is hidden. The order of the tests matters: the position
  // name is left for those who are neither batter nor pitcher.
  UIUtil::SetLabel(label_Position, in.isBatter()    ? Text(kPinchHitter)
                                   : in.isPitcher() ? Text(kNewPitcher)
                                                    : GetPositionNameENG(in.position()));
}
