#include "match/presentation/substitution/MatchChangePlayerChangingUI.h"

#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/presentation/substitution/ChangeRows.h"
#include "match/presentation/substitution/MatchChangePlayerInfoBoxUI.h"
#include "match/presentation/substitution/PlayerStatCompareUI.h"
#include "ui/boxes/BoxFrames.h"
#include "ui/screens/UIUtil.h"

namespace MatchPlayerChange {

COMPONENT(MatchChangePlayerChangingUI)

void MatchChangePlayerChangingUI::Describe(Fields& f) {
  FIELDS(unit_BoxFrame, offenceRows, defenceRows, benchRows, scrollView_Object, item_OutPlayerInfo, item_InPlayerInfo,
         item_Compare, group_Single, group_Multy, go_ImpossibleChange, go_EmptyBench, label_Timer, button_Confirm,
         button_Reset);
  METHOD(OnChangeReset);
  METHOD(OnChangeCompelte);
}

void MatchChangePlayerChangingUI::Enter() {
  constexpr StringId kOffensiveChanges{910045}, kDefensiveChanges{910044};
  SetActive(true);
  for (const Ref<ChangeRow>& row : object().GetAllInChildren<ChangeRow>()) {
    row->onSelect = {this, &MatchChangePlayerChangingUI::OnSelect};
    row->onChange = {this, &MatchChangePlayerChangingUI::OnChange};
  }
  bool isTimed = Match::Instance::gameMode() == Match::GameMode::Versus;
  group_Single->SetActive(!isTimed);
  group_Multy->SetActive(isTimed);
  unit_BoxFrame->SetTitleString(CacheData::isOffenceTeam() ? kOffensiveChanges : kDefensiveChanges);
  cacheData.Init();
  Refresh();
}

void MatchChangePlayerChangingUI::Exit() {
  cacheData.Reset();
  SetActive(false);
}

void MatchChangePlayerChangingUI::OnUpdate() {
  if (!group_Multy->activeSelf()) return;
  UIUtil::SetLabel(label_Timer,
                   std::to_string(TruncToInt(Match::Instance::gameMgr->gameInfo.timeLeft.changePlayerTime)));
}

void MatchChangePlayerChangingUI::Refresh() {
  const Match::MatchChangeManager& changes = CacheData::changeMgr();
  for (const Rows* rows : {&offenceRows, &defenceRows}) {
    bool isUsersSide = (rows == &offenceRows) == changes.isOffense;
    for (int slot = 0; slot < Count(*rows); ++slot)
      (*rows)[slot]->Apply(isUsersSide ? &At(changes.mainPlayers, slot) : nullptr, cacheData);
  }
  const Slot& out = *cacheData.outPlayerData;
  bool isPitcher = !changes.isOffense && out.lineupData.IsPitcherPosition(),
       isImpossible = cacheData.isImpossibleChange();
  RefreshBench(isPitcher);

  item_OutPlayerInfo->Apply(cacheData.outPlayer(), isPitcher, isImpossible);
  item_InPlayerInfo->Apply(cacheData.inPlayer(), isPitcher, isImpossible);
  item_Compare->Apply(cacheData.outPlayer().get(), cacheData.inPlayer().get(), isPitcher,
                      isPitcher ? PlayerPosition::P : CacheData::PositionOf(out));
  go_ImpossibleChange->SetActive(isImpossible);
  UIUtil::SetButtonEnable(button_Confirm, changes.IsChanged());
  UIUtil::SetButtonEnable(button_Reset, changes.IsChanged());
}

void MatchChangePlayerChangingUI::RefreshBench(bool isPitcher) {
  const Match::MatchChangeManager& changes = CacheData::changeMgr();
  const std::vector<Slot>& bench = isPitcher ? changes.subDefenders : changes.subOffenders;
  bool isEmpty = true;
  for (int seat = 0; seat < Count(benchRows); ++seat) {
    bool isFree = HasIndex(bench, seat) && !changes.IsChangedPlayer(bench[seat].matchId().id);
    benchRows[seat]->Apply(isFree ? &bench[seat] : nullptr, cacheData);
    isEmpty &= !isFree;
  }
  go_EmptyBench->SetActive(isEmpty && !cacheData.isImpossibleChange());
  if (!cacheData.inPlayerData) scrollView_Object->ResetPosition();
}

void MatchChangePlayerChangingUI::OnSelect(const Slot& slot) {
  cacheData.SelectPlayer(slot);
  Refresh();
}

void MatchChangePlayerChangingUI::OnChange() {
  CacheData::changeMgr().Change(cacheData.inPlayerData->matchId().id, cacheData.outPlayerData->matchId().id);
  cacheData.ResetPlayer();
  Refresh();
}

void MatchChangePlayerChangingUI::OnChangeReset() {
  cacheData.ChangeReset();
  Refresh();
}

void MatchChangePlayerChangingUI::OnChangeCompelte() { onChangeCompelte(CacheData::changeMgr().ChangeComplete()); }

}  // namespace MatchPlayerChange
