#pragma once

#include "user/GameMoney.h"
#include "user/TrainingPoint.h"
#include "user/daily/DailyData.h"
#include "user/daily/EventDailyData.h"
#include "user/daily/NewDailyData.h"
#include "user/guide/GuideData.h"
#include "user/passes/ShopPurchases.h"

/// How many of the user's diamonds were paid for and how many were free, as the server last reported them.
class UserCashInfo {
 public:
  int64_t GetRealCash() const { return _realCash.get(); }
  int64_t GetFreeCash() const { return _freeCash.get(); }
  void SetRealCash(int64_t value) { _realCash.set(value); }
  void SetFreeCash(int64_t value) { _freeCash.set(value); }

 private:
  KTSV::KtSvLong _realCash{true}, _freeCash{true};
};

/// The signed-in user: parsers write it, screens read it.
class UserBase : public Singleton<UserBase> {
 public:
  void Initialize() { Money.Reset(); }

  int TeamNo() const { return teamNo; }
  /// 0 for a team number that the league does not have.
  int TeamID() const { return teamID; }
  void SetTeamNo(int value);
  int nUserKey() const { return userKey_; }
  /// A new key means another account: forgets everything that the login messages do not replace.
  void SetUserKey(int value);

  int64_t GetMoney(E_GAME_MONEY type) const { return Money.GetValue(type); }
  void SetMoney(E_GAME_MONEY type, int64_t value) { Money.SetValue(type, value); }
  void Point_Add(int64_t nMoney) { Money.AddValue(E_GAME_MONEY::eGM_POINT, nMoney); }
  void Cash_Add(int64_t nMoney) { Money.AddValue(E_GAME_MONEY::eGM_CASH, nMoney); }
  void Mileage_Add(int64_t nMoney) { Money.AddValue(E_GAME_MONEY::eGM_MILEAGE, nMoney); }
  void Point_Change(int64_t nMoney) { SetMoney(E_GAME_MONEY::eGM_POINT, nMoney); }
  void Cash_Change(int64_t nMoney) { SetMoney(E_GAME_MONEY::eGM_CASH, nMoney); }
  void Mileage_Change(int64_t nMoney) { SetMoney(E_GAME_MONEY::eGM_MILEAGE, nMoney); }
  void TrainingPoint_Add(int point) { trainingPoint.Add(point); }
  void TrainingPoint_Change(int point) { trainingPoint.Set(point); }

  /// Takes a snapshot of the balances, with which the next two functions compare.
  void InitPrevExchange() { Money.InitPrevExchange(); }
  int64_t GetChangeMoney(E_GAME_MONEY type) const { return Money.GetChangedValue(type); }
  /// The balance at the last snapshot. If that was 0, returns the current balance.
  int64_t GetPrevMoney(E_GAME_MONEY type) const;

  /// Notes how long the user still has a monthly pass. One that the table does not know is ignored.
  void SetMonthlyData(int nMonthlyID, int nMonthlySeconds);
  void SetPremiumServiceData(int nServiceID, double nServiceSeconds);
  /// The value of a benefit (`PremiumServiceKind`) of the user's premium service. Only the first service that still
  /// runs counts.
  int GetPremiumServiceValue(int type) const;

  bool CheckGuideScene(int mainScene, int subScene) const;
  bool CheckGuideScene(int mainScene) const;

  std::string TeamName;
  int nNation = 0;
  GameMoney Money;
  TrainingPoint trainingPoint;
  UserCashInfo userCashInfo;
  DailyData dailyData;
  NewDailyData newDailyData;
  EventDailyData eventDailyData;
  /// True if, according to the last daily update, this is the user's first login of the day.
  bool isFirstLogin = false;
  std::vector<MonthlyPassData> lstMonthlyData;
  std::vector<PremiumServiceData> lstPremiumServiceData;
  /// The guides that the user has read to their end. A guide explains a screen, page by page.
  std::vector<GuideData> lstGuidData;

 private:
  int teamNo = 0, teamID = 0, userKey_ = 0;
};
