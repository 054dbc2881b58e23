/*
 * Changes the balances through one range check, so that writing to an unknown kind of money is
 * logged and skipped.
 */
#include "user/GameMoney.h"

GameMoney::Point* GameMoney::GetMoney(E_GAME_MONEY type) {
  if (HasIndex(lstMoney, type)) return &At(lstMoney, type);
  Debug::LogErrorFormat(" >> Money Type erorr : {0}", type);
  return nullptr;
}

void GameMoney::SetValue(E_GAME_MONEY type, int64_t value) {
  if (Point* money = GetMoney(type)) money->SetValue(value);
}

void GameMoney::AddValue(E_GAME_MONEY type, int64_t value) {
  if (Point* money = GetMoney(type)) money->AddValue(value);
}

// Call this before new totals are set; a snapshot taken afterwards makes the change read as 0.
void GameMoney::InitPrevExchange() {
  for (Point& money : lstMoney) money.SetPreviousValue();
}

void GameMoney::Reset() {
  for (Point& money : lstMoney) money.SetValue(0);
}
