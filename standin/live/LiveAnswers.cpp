// Looking for an opponent, and joining the match against them.
#include "modes/versus/messages/VersusMessages.h"
#include "standin/Answer.h"
#include "standin/Peers.h"
#include "standin/live/Matches.h"
#include "standin/roster/RosterRules.h"
#include "standin/versus/VersusLobby.h"

namespace {

void Search(StandIn::Session& session, PacketRead& in, bool isSimulation) {
  using enum Net::GProtocol::VersusJoinResult;
  StandIn::Peers& peers = session.peers();
  StandIn::Entrant entrant{session.user().userKey, in.ReadByte()};
  in.ReadByte();  // The kind of match, which the id of the request tells already.
  StandIn::MatchRules rules{isSimulation, Match::GameRule(in.ReadInRange(0, ToInt(Match::GameRule::FullCount))),
                            in.ReadEnum<Versus::eInningType>()};
  entrant.isAD = in.ReadBoolean();

  bool hasRoster = entrant.rosterNo >= 1 && entrant.rosterNo <= session.user().rosterCount &&
                   IsLegalRoster(session.user(), entrant.rosterNo);
  if (!hasRoster) return session.Reply(BadRoster);
  if (!MayEnter(peers, entrant.userKey, rules.mode(), entrant.isAD)) return session.Reply(NoTicket);
  session.Reply(Queued);
  peers.matches().Search(entrant, rules);
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_VERSUS_JOIN) { Search(session, in, false); }

ANSWER(PROTOCOL_TYPE::R_VERSUS_AI_JOIN) { Search(session, in, true); }

ANSWER(PROTOCOL_TYPE::R_VERSUS_CANCEL) {
  if (!session.peers().matches().CancelSearch(session.userKey))
    return session.Reply(Net::GProtocol::VersusCancelRefusal::PairedAlready);
  session.Reply(kOK);
}

ANSWER(PROTOCOL_TYPE_AX::R_USER_JOIN) { session.peers().matches().Join(session, in); }
