#pragma once

#include "social/attendance/Element_Daily.h"

class GameObjectPool;

/// What all attendance boards share: a grid of days with their gifts, and a stamp on each day that the user has
/// attended. The third day is the one on which the user comes for the third time, whatever the date. Today's stamp
/// lands when the server has granted today's gift.
class DailyBoardUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Plays the animation in which today's stamp lands; call it when the server has granted the day's gift.
  void AdjustCheck(int today);
  /// True while today's stamp is landing.
  bool ActiveEffectCheck() const { return effectCheck; }

  /// Called when the user has seen today's gift.
  Callback<> onTaken;

 protected:
  using Gifts = std::vector<std::pair</*day*/ int, ItemUnit>>;

  /// Shows one cell for each gift.
  void Fill(const Gifts& gifts);
  /// Shows the extra gifts of the days that have one. Call it after `Fill`.
  void FillBonuses(const Gifts& bonuses);
  void ClearDays();
  /// Adds a cell for a day to the grid. It is a copy of the one in the layout.
  Ref<Object> AddDay();
  /// Stamps the first `count` days.
  void ShowAttended(int count);
  /// Called once, when today's stamp has landed; `gifts` are today's.
  virtual void EndCheckEffect(const std::vector<ItemUnit>& gifts) = 0;
  /// The last day that the user can still reach if they come every day from now on. The cells beyond it are shown as
  /// blocked.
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
