/*
 * Reads the values that describe the user and the user's money afresh at each call and keeps no
 * copy, so a result is as current as the state behind it. Gains and spendings both come from one
 * signed change. The finished tutorial match is the one event here that goes on to the publisher's
 * analytics.
 */
#include "gamelog/LogSystem.h"

#include "app/frame/BuildConfig.h"
#include "cards/rosters/Roster.h"
#include "cards/rosters/RosterValue.h"
#include "league/PlayType.h"
#include "platform/publisher/VaspManager.h"
#include "user/UserBase.h"

using enum E_GAME_MONEY;

namespace Log::LogSystem {

UserBase& userBase() { return UserBase::Inst(); }
std::string userCode() { return std::to_string(userBase().nUserKey()); }
int teamNO() { return userBase().TeamNo(); }
std::string teamOverall() { return std::to_string(Manage::Utility::GetLineupTotalOverall(Roster::defRosterNo)); }
std::string teamPrice() { return std::to_string(Manage::Utility::GetRosterPrice(Roster::defRosterNo)); }
std::string marketNO() { return std::to_string(ToInt(BuildConfig::buildMarket())); }
DateTime nowTime() { return DateTime::Now(); }

// A loss counts as no gain: a change of -300 gives 0 here and 300 from `UseMoney`.
int64_t GetMoney(E_GAME_MONEY money) { return std::max<int64_t>(userBase().GetChangeMoney(money), 0); }
// The sign is turned first, so spending is reported as a positive amount and a gain as 0.
int64_t UseMoney(E_GAME_MONEY money) { return std::max<int64_t>(-userBase().GetChangeMoney(money), 0); }
int64_t preGold() { return userBase().GetPrevMoney(eGM_POINT); }
int64_t preDiamond() { return userBase().GetPrevMoney(eGM_CASH); }
int64_t preMileage() { return userBase().GetPrevMoney(eGM_MILEAGE); }
int64_t getGold() { return GetMoney(eGM_POINT); }
int64_t getDiamond() { return GetMoney(eGM_CASH); }
int64_t getMileage() { return GetMoney(eGM_MILEAGE); }
int64_t useGold() { return UseMoney(eGM_POINT); }
int64_t useDiamond() { return UseMoney(eGM_CASH); }
int64_t useMileage() { return UseMoney(eGM_MILEAGE); }
int64_t curGold() { return userBase().GetMoney(eGM_POINT); }
int64_t curDiamond() { return userBase().GetMoney(eGM_CASH); }
int64_t curMileage() { return userBase().GetMoney(eGM_MILEAGE); }

int Convert(Match::PlayType playType) { return ToInt(playType) + 1; }
// A quick match is 4 whatever its play type; otherwise value 0 becomes 1.
int Convert(Match::PlayType playType, bool isQuick) { return isQuick ? 4 : Convert(playType); }
// Rosters are counted from 0 in the log: 3 becomes 2, while 1 and 0 both become 0.
int Convert(int roster) { return std::max(roster - 1, 0); }

// Other steps send nothing.
void OnSend_TutorialPlay_Log(int playTutorialStep, int /*teamID*/) {
  if (playTutorialStep == kPlayTutorialDone) VaspManager::SendAnalyticsEvent("Tutorial_Complete");
}

}  // namespace Log::LogSystem
