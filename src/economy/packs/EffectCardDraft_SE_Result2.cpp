/*
 * Plays the final listing of a drafted roster. ApplyData clears what an earlier listing left and
 * starts UpdateCard, which adds a card to the pitchers' or batters' grid every 0.2 seconds, counts
 * up that group's price, and at the end shows the total and calls onFinish.
 */
#include "economy/packs/EffectCardDraft_SE_Result2.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "economy/packs/EffectDraftCardItem.h"
#include "economy/shop/tables/RuleRosterTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "ui/controls/UITweenNumber.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

COMPONENT(EffectCardDraft_SE_Result2)

void EffectCardDraft_SE_Result2::Describe(Fields& f) {
  FIELDS(element_Card, goTotalPrice, grid_Pitcher, grid_Batter, label_PitcherPrice, label_BatterPrice,
         label_TotalPrice);
}

void EffectCardDraft_SE_Result2::ApplyData(const ItemTBLData* item, CardList list, Callback<> finish) {
  constexpr int kRoster = 25, kMore = 5;
  if (!goPool_CardList) goPool_CardList = GameObjectPool::MakeComponent(object(), element_Card, kRoster, kMore);
  for (const auto& grid : {grid_Pitcher, grid_Batter}) goPool_CardList->Remove(grid->object());
  for (const auto& sum : {label_PitcherPrice, label_BatterPrice, label_TotalPrice}) sum->SetForce(0);
  UIUtil::SetActive(goTotalPrice, false);
  // Stored before the routine starts, because UpdateCard calls it at its end.
  onFinish = std::move(finish);
  Start(UpdateCard(item ? item->itemEffectValue : 0, std::move(list)));
}

// Takes the list by value: the routine goes on after ApplyData has returned, when a reference
// could dangle.
Routine EffectCardDraft_SE_Result2::UpdateCard(int rosterRule, CardList draftList) {
  constexpr float kDelay = 0.2f;
  int64_t pitcherPrice = 0, batterPrice = 0;
  for (int idx = 0; const auto& card : draftList) {
    bool isPitcher = card->IsPitcher();
    const auto& grid = isPitcher ? grid_Pitcher : grid_Batter;
    // The index runs over the whole draft, not over each grid. Without a rule the card falls back
    // to its main position and gets no number.
    const RuleRosterData* rule = RuleRosterTBL::GetData(rosterRule, idx++);
    PlayerPosition position = rule ? PlayerPosition(rule->lineupPosition) : card->mainPosition();
    auto element = goPool_CardList->AddChild(grid->object())->Get<EffectDraftCardItem>();
    element->Apply(card, rule ? std::optional(rule->lineupIndex) : std::nullopt, position);
    grid->Reposition();
    int64_t& sum = isPitcher ? pitcherPrice : batterPrice;
    // Added first, so the label counts from the old sum to the new: after 300, a card worth 200
    // runs it from 300 to 500.
    sum += card->price;
    (isPitcher ? label_PitcherPrice : label_BatterPrice)->Set(sum - card->price, sum, true);
    co_await RealSeconds{kDelay};
  }
  UIUtil::SetActive(goTotalPrice, true);
  // Puts both sums at their final values, even if the last count is still running.
  label_PitcherPrice->SetForce(pitcherPrice);
  label_BatterPrice->SetForce(batterPrice);
  label_TotalPrice->Set(0, pitcherPrice + batterPrice, true);
  AppSound::PlayUISound(UIEffectSound::Card_Draft_Open);
  onFinish.CallOnce();
}
