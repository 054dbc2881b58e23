/*
 * Sends the badges of one or two rosters to the server and applies the sets that it answers with.
 * A refusal returns before any roster is touched.
 */
#include "team/ability/TeamAbilityMessages.h"

#include "net/ReadArray.h"
#include "net/Request.h"
#include "team/roster/RosterManager.h"

namespace Net::GProtocol {

Result OnSend_R_TEAM_ABILITY_REGIST(const Roster& roster) {
  return Request(PROTOCOL_TYPE::R_TEAM_ABILITY_REGIST, uint8_t(roster.rosterNo), [&](PacketWriter& out) {
    // No count precedes the ids, so their number is part of the message format; the answers carry
    // five for each roster.
    for (int id : roster.teamAbilityIDs) out.Write(id);
  });
}

Result OnRecv_A_TEAM_ABILITY_REGIST(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_TEAM_ABILITY_REGIST, in); !result.isOK()) return result;
  Ptr<Roster> roster = RosterManager::Inst().FindRoster(in.ReadByte());
  auto ids = ReadArray<int, 5>(in);
  // An answer for a roster that is not found is read and dropped, and still counts as a success.
  if (roster) roster->ApplyTeamAbility(ids);
  return Result::OK;
}

Result OnSend_R_TEAM_ABILITY_ALL_REGIST(const Ptr<Roster>& rosterA, const Ptr<Roster>& rosterB) {
  std::vector rosters{rosterA, rosterB};
  // Null rosters go before the list is written, so that the count matches the entries that follow.
  std::erase_if(rosters, [](const Ptr<Roster>& roster) { return !roster; });
  return Request(PROTOCOL_TYPE::R_TEAM_ABILITY_ALL_REGIST,
                 Counted<uint8_t>(rosters, [](PacketWriter& out, const Ptr<Roster>& roster) {
                   out.Write(uint8_t(roster->rosterNo));
                   for (int id : roster->teamAbilityIDs) out.Write(id);
                 }));
}

Result OnRecv_A_TEAM_ABILITY_ALL_REGIST(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_TEAM_ABILITY_ALL_REGIST, in); !result.isOK()) return result;
  // The braces matter: they guarantee that the roster number is read before the ids, which the
  // arguments of a function call would not.
  for (const auto& [rosterNo, ids] : in.ReadList([&] { return std::pair{in.ReadByte(), ReadArray<int, 5>(in)}; })) {
    if (Ptr<Roster> roster = RosterManager::Inst().FindRoster(rosterNo)) roster->ApplyTeamAbility(ids);
  }
  return Result::OK;
}

}  // namespace Net::GProtocol
