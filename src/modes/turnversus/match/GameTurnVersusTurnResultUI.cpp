/*
 * Animates the points earned in play on a gauge that leads to the next reward item. On entering
 * PlayerStatusView, Apply gets the gains and starts CountUp, which adds each gain to sumValue and
 * lets Fill bring curValue, the drawn amount, up to it. Leaving that state skips to the total, and
 * ThrowWait closes the panel.
 */
#include "modes/turnversus/match/GameTurnVersusTurnResultUI.h"

#include "app/text/TextUtility.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/ui/ClipPlayer.h"
#include "engine/ui/ProgressBar.h"
#include "match/core/GameManager.h"
#include "match/presentation/audio/GameSound.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/tables/TurnVersusPointResultItemTBL.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Panel/TurnVersusGaugeUI", GameTurnVersusTurnResultUI)

using Tiers = TurnVersusPointResultItemTBL;

static std::string Caption(const TurnVersusActivePoint& point) {
  constexpr int kBeforeFirstCaption = 915091;
  // Types from Inn on have no caption. The others use consecutive text ids, so type 1 reads
  // 915092, and the enum must keep the order of the texts.
  if (point.type >= TurnVersusActivePoint::TYPE::Inn) return "";
  return Manage::Utility::GetStringFormat(kBeforeFirstCaption + ToInt(point.type), point.ActivePoint);
}

void GameTurnVersusTurnResultUI::Describe(Fields& f) {
  FIELDS(progress_Gauge, progress_PreGauge, label_TurnResult, label_CurPoint, label_MaxPoint, rewardItem, animation_UI,
         animation_RewardItem);
}

void GameTurnVersusTurnResultUI::OnEnter(StateType state) {
  // Hides the panel before Apply, which may return early and leave it hidden.
  if (state <= StateType::PlayerStatusView) SetActive(false);
  if (state == StateType::PlayerStatusView) Apply();
  if (state != StateType::ThrowWait || !isActive() || animation_UI->IsPlaying("Eff_TurnResultUI_OFF")) return;
  // Stops a count that is still running, so that it cannot go on beside the closing clip.
  StopAllRoutines();
  Start(Close());
}

void GameTurnVersusTurnResultUI::OnExit(StateType state) {
  if (state == StateType::PlayerStatusView && isActive()) JumpToTotal();
}

void GameTurnVersusTurnResultUI::Apply() {
  TurnVersusManager& turnVs = TurnVersusManager::Inst();
  std::vector<TurnVersusActivePoint> earned = turnVs.RefreshActivePoinstList(gameMgr().gameSituation);
  curValue = sumValue = turnVs.preMatchActivePoint;
  // With no gain, or with the last tier already reached, there is nothing to animate.
  if (earned.empty() || sumValue >= Tiers::maxPoint()) return;
  SetActive(true);
  animation_RewardItem->JumpToEnd("Eff_TurnResultUI_Item_ReSet");
  UIUtil::SetLabel(label_TurnResult, Caption(earned.front()));
  Refresh(sumValue);
  Start(CountUp(std::move(earned)));
}

// Takes the list by value, because the routine outlives the caller's local variable.
Routine GameTurnVersusTurnResultUI::CountUp(std::vector<TurnVersusActivePoint> earned) {
  co_await Play(animation_UI, "Eff_TurnResultUI_ON");
  for (const TurnVersusActivePoint& point : earned) {
    if (curValue >= Tiers::maxPoint()) break;
    UIUtil::SetLabel(label_TurnResult, Caption(point));
    sumValue += point.ActivePoint;
    // The gains share one total time: each of three gets a third, with reward clips added on top.
    co_await Fill(playOriSpeed / earned.size());
  }
  co_await RealSeconds{exitTime};
  co_await Close();
}

Routine GameTurnVersusTurnResultUI::Fill(float seconds) {
  // Fixed once for the whole gain: 30 points in 0.5 seconds move at 60 a second, even across a
  // reward.
  float pointsASecond = (sumValue - curValue) / seconds;
  while (curValue < std::min(sumValue, Tiers::maxPoint())) {
    // Taken before the step, so the bar still belongs to the tier being filled. With a tier at
    // 100, a step from 95 to 110 stops at 100 and is drawn as a full bar, and the next pass
    // continues in the tier above.
    int from = TruncToInt(curValue), nextItem = Tiers::GetData(from)->accumPoint;
    curValue = std::min<float>(curValue + pointsASecond * Time::realDelta, std::min(sumValue, nextItem));
    Refresh(from);
    // An exact comparison works here, because the clamp above assigns this very value.
    if (curValue == nextItem) co_await OnGetRewardItem();
    co_await NextFrame{};
  }
}

Routine GameTurnVersusTurnResultUI::OnGetRewardItem() {
  gameMgr().gameSound.PlaySound(EffectSoundType::Get_Reward);
  co_await Play(animation_RewardItem, "Eff_TurnResultUI_Item_Get");
  // After the last tier there is no further item to show, and the bar stays full.
  if (curValue >= Tiers::maxPoint()) co_return;
  Refresh(TruncToInt(curValue));
  gameMgr().gameSound.PlaySound(EffectSoundType::Refresh_Reward);
  co_await Play(animation_RewardItem, "Eff_TurnResultUI_Item_ReSet");
}

Routine GameTurnVersusTurnResultUI::Close() {
  co_await Play(animation_UI, "Eff_TurnResultUI_OFF");
  SetActive(false);
}

Routine GameTurnVersusTurnResultUI::Play(Ref<ClipPlayer> player, const char* clip) {
  for (player->Play(clip); player->IsPlaying();) co_await NextFrame{};
}

void GameTurnVersusTurnResultUI::JumpToTotal() {
  StopAllRoutines();
  curValue = sumValue = std::min(TurnVersusManager::Inst().matchActivePoint, Tiers::maxPoint());
  animation_RewardItem->JumpToEnd("Eff_TurnResultUI_Item_ReSet");
  // Refresh needs a tier above the points it is given. With a maximum of 1000 it looks up 999, the
  // last tier, while curValue still draws the bar full.
  Refresh(std::min(sumValue, Tiers::maxPoint() - 1));
  if (animation_UI->IsPlaying("Eff_TurnResultUI_OFF")) return SetActive(false);
  // An empty list skips the counting and leaves the opening clip, the wait and the closing.
  // Started before the jump below, since CountUp plays the opening clip from its beginning.
  Start(CountUp({}));
  animation_UI->JumpToEnd("Eff_TurnResultUI_ON");
}

void GameTurnVersusTurnResultUI::Refresh(int points) {
  const TurnVersusPointResultItemData *next = Tiers::GetData(points), *last = Tiers::GetPreData(points);
  // Bars are measured within one tier, and the first tier starts at 0. Between tiers 100 and 250,
  // a curValue of 130 fills 30 / 150 = 0.2, and a sumValue of 175 marks 0.5.
  float base = last ? last->accumPoint : 0, span = next->accumPoint - base;
  // Refresh runs at each step of Fill, so the item is set again only when it changes.
  if (rewardItem->itemUID() != next->itemUID) rewardItem->Apply({next->itemUID}, false);
  UIUtil::SetLabel(label_CurPoint, Format("{0:0}", curValue));
  UIUtil::SetLabel(label_MaxPoint, std::to_string(next->accumPoint));
  UIUtil::SetProgressBar(progress_Gauge, (curValue - base) / span);
  UIUtil::SetProgressBar(progress_PreGauge, (sumValue - base) / span);
}
