#pragma once

#include "net/Result.h"
#include "user/items/ItemUnit.h"

class PacketRead;

// The messages of the home run derby, in which batters meet in pairs and the one with more home runs goes on.
namespace Net::GProtocol {

// The answers to `OnSend_R_SEASON_HRDERBY_INFO`. `kDerbyIsPicked`: the client has just picked the batters, and has to
// start the derby. `kDerbyIsSkipped`: the derby can't be held.
constexpr Result kDerbyIsOpen{0, 1001}, kDerbyIsOver{0, 1002}, kDerbyIsPicked{1, 1003}, kDerbyIsSkipped{1, 1004};
Result OnSend_R_SEASON_HRDERBY_INFO();
Result OnRecv_A_SEASON_HRDERBY_INFO(PacketRead& in);
Result OnSend_R_SEASON_HRDERBY_START();
Result OnRecv_A_SEASON_HRDERBY_START(PacketRead& in);

// `MATCHSTART` starts the match of the user's batter against his opponent, `LOAD` resumes it. An answer counts as a
// failure if it names other batters than these two.
Result OnSend_R_SEASON_HRDERBY_MATCHSTART();
Result OnRecv_A_SEASON_HRDERBY_MATCHSTART(PacketRead& in);
Result OnSend_R_SEASON_HRDERBY_LOAD();
Result OnRecv_A_SEASON_HRDERBY_LOAD(PacketRead& in);
Result OnSend_N_SEASON_HRDERBY_THROW(int remainSecond, int concentrate);
Result OnSend_N_SEASON_HRDERBY_HITRESULT(bool isHome, int remainSecond, int concentrate, float distance,
                                         int homerunCount);
Result OnSend_R_SEASON_HRDERBY_MATCHEND();
Result OnRecv_A_SEASON_HRDERBY_MATCHEND(PacketRead& in);

Result OnSend_R_SEASON_HRDERBY_END();
Result OnRecv_A_SEASON_HRDERBY_END(PacketRead& in, std::vector<ItemUnit>& items);

}  // namespace Net::GProtocol
