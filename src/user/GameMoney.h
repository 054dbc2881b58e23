#pragma once

#include "app/helpers/KTSV.h"

GAME_ENUM(E_GAME_MONEY, int, eGM_POINT, eGM_CASH, eGM_MILEAGE, eGM_MAX)

/// The user's three balances. Any other kind of money is always 0.
class GameMoney {
 public:
  /// One balance, with a snapshot from which a screen can show the change.
  class Point {
   public:
    int64_t current() const { return _Point.get(); }
    int64_t previous() const { return previous_; }
    void SetValue(int64_t value) { _Point.set(value); }
    void AddValue(int64_t value) { SetValue(current() + value); }
    void SetPreviousValue() { previous_ = current(); }
    int64_t GetChangedValue() const { return current() - previous_; }
    void Reset() { *this = {}; }

   private:
    KTSV::KtSvLong _Point{true};
    int64_t previous_ = 0;
  };

  Point* GetMoney(E_GAME_MONEY type);
  int64_t GetValue(E_GAME_MONEY type) const { return AtOrEmpty(lstMoney, type).current(); }
  int64_t GetPreviousValue(E_GAME_MONEY type) const { return AtOrEmpty(lstMoney, type).previous(); }
  int64_t GetChangedValue(E_GAME_MONEY type) const { return AtOrEmpty(lstMoney, type).GetChangedValue(); }
  void SetValue(E_GAME_MONEY type, int64_t value);
  void AddValue(E_GAME_MONEY type, int64_t value);
  /// Takes a snapshot of all three balances.
  void InitPrevExchange();
  /// Sets the balances to 0, but keeps the snapshots.
  void Reset();

 private:
  std::array<Point, ToInt(E_GAME_MONEY::eGM_MAX)> lstMoney;
};
