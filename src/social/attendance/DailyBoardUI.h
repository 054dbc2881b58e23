#pragma once

#include "social/attendance/Element_Daily.h"

class GameObjectPool;

/// What all attendance boards share: a grid of days, with a stamp on each that the user has attended. Today's stamp
/// lands when its gift has come.
class DailyBoardUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Stamps this day, whose gift has just come.
  void AdjustCheck(int today);
  /// True while today's stamp is landing.
  bool ActiveEffectCheck() const { return effectCheck; }

  /// Called when the user has seen today's gift.
  Callback<> onTaken;

 protected:
  using Gifts = std::vector<std::pair</*day*/ int, ItemUnit>>;

  /// Shows one cell for each gift.
  void Fill(const Gifts& gifts);
  /// Shows what some days bring on top of their gift. Call it after `Fill`.
  void FillBonuses(const Gifts& bonuses);
  void ClearDays();
  /// Appends a copy of the layout's day to the grid.
  Ref<Object> AddDay();
  /// Stamps the first `count` days.
  void ShowAttended(int count);
  /// Called once, when today's stamp has landed; `gifts` are today's.
  virtual void EndCheckEffect(const std::vector<ItemUnit>& gifts) = 0;
  /// The last day that the user can still attend.
  virtual int lastDay() const { return INT_MAX; }

  std::vector<Ref<Element_Daily>> cells;
  Ref<Object> uiGrid;

 private:
  void OnStamped();

  Ref<Object> element_Daily;
  std::vector<Ref<Element_Daily>> bonusItem;
  Ref<GameObjectPool> goPool_Daily;
  int today = 0;
  bool effectCheck = false;
};
