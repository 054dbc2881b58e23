/*
 * Keeps the record of the signed-in user consistent as new data comes in. The team id follows the
 * team number, a changed user key drops data of the previous account, and each pass or service id
 * has one entry, whose time is renewed.
 */
#include "user/UserBase.h"

#include "app/frame/AccountManagers.h"
#include "league/TeamUtility.h"
#include "user/passes/ChargeMonthTBL.h"
#include "user/passes/ChargePremiumServicesTypeTBL.h"

ACCOUNT(UserBase)

void UserBase::SetTeamNo(int value) {
  teamNo = value;
  teamID = Manage::Utility::GetTeamIDFromTeamNO(value);
}

void UserBase::SetUserKey(int value) {
  // `std::exchange` stores the new key and returns the old one, so setting the same key again
  // clears nothing.
  if (std::exchange(userKey_, value) == value) return;
  lstMonthlyData.clear();
  userCashInfo = {};
}

int64_t UserBase::GetPrevMoney(E_GAME_MONEY type) const {
  int64_t previous = Money.GetPreviousValue(type);
  // A snapshot of 0 looks the same as none taken. With a balance of 500 and no snapshot, this
  // returns 500, while `GetChangeMoney` also gives 500.
  return previous > 0 ? previous : GetMoney(type);
}

void UserBase::SetMonthlyData(int nMonthlyID, int nMonthlySeconds) {
  if (!ChargeMonthTBL::Find(nMonthlyID)) return;
  auto* held = FindIf(lstMonthlyData, [&](const auto& pass) { return pass.monthlyPassID == nMonthlyID; });
  if (held) return held->timer.Active(nMonthlySeconds);
  lstMonthlyData.emplace_back(nMonthlyID, nMonthlySeconds);
}

void UserBase::SetPremiumServiceData(int nServiceID, double nServiceSeconds) {
  auto* held = FindIf(lstPremiumServiceData, [&](const auto& service) { return service.UID == nServiceID; });
  if (held) return held->SetReminSeconds(nServiceSeconds);
  lstPremiumServiceData.emplace_back(nServiceID, nServiceSeconds);
}

int UserBase::GetPremiumServiceValue(int type) const {
  // A service that has run out is not removed here, only passed over.
  auto* running = FindIf(lstPremiumServiceData, [](const auto& service) { return service.isActive(); });
  return running ? ChargePremiumServicesTypeTBL::GetValue(running->UID, type) : 0;
}

bool UserBase::CheckGuideScene(int mainScene, int subScene) const {
  return Contains(lstGuidData, GuideData{mainScene, subScene});
}

bool UserBase::CheckGuideScene(int mainScene) const {
  // A guide read for any sub-scene of the main scene counts.
  return FindIf(lstGuidData, [&](const GuideData& guide) { return guide.mainScene == mainScene; });
}
