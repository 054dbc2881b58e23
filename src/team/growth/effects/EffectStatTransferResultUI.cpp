/*
 * Runs the stats transfer screen in two parts, `obj_Intro` and then `obj_End`. `Open` fills in
 * both parts in advance and starts `Reveal`, which shows the intro labels in turn and finishes
 * with `ShowEnd`. `OnChangeEND` takes the short way: it stops `Reveal` and goes to `ShowEnd` at
 * once. The sounds follow the parts, so `ShowEnd` ends the start sound and `OnClose` ends the
 * result sound.
 */
#include "team/growth/effects/EffectStatTransferResultUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/utility/StatUtility.h"
#include "cards/widgets/CardUI.h"
#include "team/growth/effects/GrowthSummaryUI.h"
#include "team/growth/statstransfer/TransferRules.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("EffectUI/Eff_Transmission", EffectStatTransferResultUI)

namespace {

void ShowCard(CardUI& widget, const Ptr<PlayerBase>& card) {
  widget.Apply(card);
  widget.SetLockActive(card->isLock, card->IsAwakening());
}

}  // namespace

Ref<EffectStatTransferResultUI> EffectStatTransferResultUI::Open(const Ptr<PlayerBase>& prevPlayer,
                                                                 const Ptr<PlayerBase>& afterPlayer,
                                                                 const Gains& gains) {
  auto effect = MainUI::ActiveUI<EffectStatTransferResultUI>(UI::StatTransfer, "EffectUI/Eff_Transmission");
  if (!effect) return {};
  effect->obj_Intro->SetActive(true);
  effect->obj_End->SetActive(false);
  ShowCard(*effect->unit_prevCard, prevPlayer);
  ShowCard(*effect->unit_aftCard, afterPlayer);
  ShowCard(*effect->unit_resultCard, afterPlayer);
  effect->ShowGains(gains);
  effect->ShowStats(*afterPlayer, gains);
  AppSound::PlayUISound(UIEffectSound::StatTransfer_Start);
  effect->Start(effect->Reveal(Count(gains)), "Reveal");
  return effect;
}

void EffectStatTransferResultUI::Describe(Fields& f) {
  GrowthEffect::Describe(f);
  FIELDS(obj_Intro, obj_End, go_Overall, unit_prevCard, unit_aftCard, unit_resultCard, label_Stat_Intro, label_Stat);
  METHOD(OnChangeEND);
  METHOD(OnClose);
}

void EffectStatTransferResultUI::ShowGains(const Gains& gains) {
  constexpr StringId kStatGain{880772}, kStatRose{880775};
  using namespace Manage::Utility;
  for (int index = 0; index < Count(label_Stat); ++index) {
    // Intro labels start hidden, because `Reveal` turns them on one at a time.
    UIUtil::SetActive(At(label_Stat_Intro, index), false);
    UIUtil::SetActive(label_Stat[index], index < Count(gains));
    // With 2 gains and 5 labels, the labels at 2 to 4 are hidden and skipped; `gains[index]` would
    // read past the end for them.
    if (index >= Count(gains)) continue;
    auto [stat, amount] = gains[index];
    UIUtil::SetLabel(label_Stat_Intro[index], GetStringFormat(kStatGain, GetAddStatName(stat), amount));
    UIUtil::SetLabel(label_Stat[index], GetStringFormat(kStatRose, GetAddStatName(stat), amount));
  }
}

// Works back from a card that already has the gains: if a stat compares as 80 and has received 2
// and 3, its row shows 75, 80 and +5. A stat without a gain shows its value alone.
void EffectStatTransferResultUI::ShowStats(const PlayerBase& card, const Gains& gains) {
  StatValues sumValue{};
  for (auto [stat, amount] : gains) At(sumValue, stat) += amount;
  // Needed for the names of the stats; the loop below replaces the figures.
  summary->Apply(card, card);
  go_Overall->SetActive(false);
  summary->go_Price->SetActive(false);
  for (int row = 0; PlayerAddStat stat : summary->StatsOf(card.isPitcher())) {
    int after = TransferRules::CompareValue(card, stat), gain = At(sumValue, stat);
    summary->SetRow(row++, after - gain, gain ? std::optional(after) : std::nullopt);
  }
}

// With three gains and enough labels, the end part appears after 1 + 3 * 1.3 = 4.9 seconds.
Routine EffectStatTransferResultUI::Reveal(int count) {
  constexpr float kLeadIn = 1, kEachStat = 1.3f;
  co_await RealSeconds{kLeadIn};
  for (int index = 0; index < std::min(count, Count(label_Stat_Intro)); ++index) {
    UIUtil::SetActive(label_Stat_Intro[index], true);
    AppSound::PlayUISound(UIEffectSound::StatTransfer_Stat_Event);
    co_await RealSeconds{kEachStat};
    UIUtil::SetActive(label_Stat_Intro[index], false);
  }
  ShowEnd();
}

void EffectStatTransferResultUI::ShowEnd() {
  AppSound::StopUISound(UIEffectSound::StatTransfer_Start);
  AppSound::PlayUISound(UIEffectSound::StatTransfer_Result);
  obj_Intro->SetActive(false);
  obj_End->SetActive(true);
}

void EffectStatTransferResultUI::OnChangeEND() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // A `Reveal` that is still running would otherwise go on and call `ShowEnd` a second time, with
  // its sound.
  Stop("Reveal");
  ShowEnd();
}

void EffectStatTransferResultUI::OnClose() {
  AppSound::StopUISound(UIEffectSound::StatTransfer_Result);
  Leave();
}
