/*
 * Lays out days as cells and puts the stamp on today's. Ordinary cells come from a pool and bonus
 * cells from fixed places, but `cells` holds both, so states and stamps treat them alike. `Init`
 * must run before the board is filled, and the board must be filled before `AdjustCheck`, whose
 * stamp ends in `EndCheckEffect`.
 */
#include "social/attendance/DailyBoardUI.h"

#include "app/helpers/GameObjectPool.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

using State = Element_Daily::State;

void DailyBoardUI::Describe(Fields& f) { FIELDS(uiGrid, element_Daily, bonusItem); }

void DailyBoardUI::Init() {
  // The pool is made only once, so a repeated `Init` does no harm.
  if (!goPool_Daily) goPool_Daily = GameObjectPool::MakeComponent(object(), element_Daily, 7, 7);
}

void DailyBoardUI::ClearDays() {
  effectCheck = false;
  goPool_Daily->Remove(uiGrid);
  cells.clear();
}

Ref<Object> DailyBoardUI::AddDay() { return goPool_Daily->AddChild(uiGrid); }

void DailyBoardUI::Fill(const Gifts& gifts) {
  ClearDays();
  for (const auto& [day, gift] : gifts) {
    cells.push_back(AddDay()->Get<Element_Daily>());
    cells.back()->Apply(day, gift);
  }
}

// Call this after `Fill`, which empties `cells`. Places without a bonus are hidden, and bonuses
// beyond the last place are left out.
void DailyBoardUI::FillBonuses(const Gifts& bonuses) {
  for (int index = 0; const Ref<Element_Daily>& cell : bonusItem) {
    bool hasBonus = HasIndex(bonuses, index);
    UIUtil::SetActive(cell, hasBonus);
    if (hasBonus) {
      cell->Apply(bonuses[index].first, bonuses[index].second);
      cells.push_back(cell);
    }
    ++index;
  }
}

void DailyBoardUI::ShowAttended(int count) {
  for (const Ref<Element_Daily>& cell : cells) {
    // With a count of 3 and a last day of 7, days 1 to 3 are checked, 4 is open, 5 to 7 come later
    // and 8 is blocked. A day already attended is checked even if it lies beyond the last day.
    State ahead = cell->day > lastDay() ? State::Blocked : cell->day > count + 1 ? State::Later : State::Open;
    cell->SetState(cell->day <= count ? State::Checked : ahead);
  }
}

void DailyBoardUI::AdjustCheck(int nToday) {
  today = nToday;
  effectCheck = false;  // Forget a stamp whose animation still runs: it belongs to another day.
  ShowAttended(today);
  for (const Ref<Element_Daily>& cell : cells) {
    if (cell->day != today) continue;
    // Set only when a cell for today exists, so without one `ActiveEffectCheck` has no stamp to
    // wait for.
    effectCheck = true;
    // Set before the state changes, so that the callback is in place when the animation starts.
    cell->endCheckAnimation = {this, &DailyBoardUI::OnStamped};
    cell->SetState(State::Checking);
  }
}

void DailyBoardUI::OnStamped() {
  // A day with a bonus has two cells, and each gets a stamp, but the day's gifts are shown only once.
  if (!std::exchange(effectCheck, false)) return;
  std::vector<ItemUnit> gifts;
  // Collects the gifts of all of today's cells, so a bonus is handed over together with the
  // ordinary gift.
  for (const Ref<Element_Daily>& cell : cells) {
    if (cell->day == today) gifts.push_back(cell->gift);
  }
  EndCheckEffect(gifts);
}
