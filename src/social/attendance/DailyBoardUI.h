#pragma once

#include "social/attendance/Element_Daily.h"

class GameObjectPool;

/// What all attendance boards share: a grid of days, the stamps of those that were attended, and today's, which lands
/// when its gift has come.
class DailyBoardUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// The gift of that day has just come.
  void AdjustCheck(int today);
  /// Its stamp is on the way.
  bool ActiveEffectCheck() const { return effectCheck; }

  /// The user has seen today's gift.
  Callback<> onTaken;

 protected:
  using Gifts = std::vector<std::pair</*day*/ int, ItemUnit>>;

  /// One cell for each.
  void Fill(const Gifts& gifts);
  /// What some days bring on top. Follows the days.
  void FillBonuses(const Gifts& bonuses);
  void ClearDays();
  /// A copy of the layout's day, after the others.
  Ref<Object> AddDay();
  /// Stamps the days up to that one.
  void ShowAttended(int count);
  /// Once, when today's stamp has landed; `gifts` are those of that day.
  virtual void EndCheckEffect(const std::vector<ItemUnit>& gifts) = 0;
  /// No later one can be attended any more.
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
