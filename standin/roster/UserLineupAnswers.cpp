/*
 * Shows a user's whole team to whoever asks for it. The answer is one long body without field
 * names, so the order of the writes is its format: head, rosters with staff, cards, created
 * players, places and the results of this week. The ids in the lineup tie it together: they are
 * collected once, and `WriteCards` and `WriteCreatedPlayers` each pick out those of their own
 * sort.
 */
#include "standin/Answer.h"
#include "standin/badges/Badges.h"
#include "standin/club/People.h"
#include "standin/equipment/Wardrobe.h"
#include "standin/modes/Week.h"
#include "standin/myplayer/MyPlayers.h"
#include "standin/versus/VersusRanking.h"

namespace {

using StandIn::User;

constexpr uint8_t kDivision = 0, kNone = 0;
constexpr int kStats = 14;

void WriteRosters(PacketWriter& out, const User& user) {
  out.Write(user.rosterCount);
  for (int roster = 0; roster < user.rosterCount; ++roster) {
    // Rosters count from 1 for the client and the badges, but from 0 in `staffLineups`.
    out.Write(uint8_t(roster + 1), /*uniform*/ 0, user.Of<StandIn::Badges>().IDsOf(roster + 1));
    for (int id : At(user.staffLineups, roster)) {
      // An empty slot is written as a blank staff card, so that every slot takes up the same
      // fields.
      StandIn::StaffCard staff = user.staff.contains(id) ? user.staff.at(id) : StandIn::StaffCard();
      out.Write(staff.staffID, staff.uniqueID, staff.playStyle);
    }
  }
}

void WriteCards(PacketWriter& out, const User& user, const std::set<int>& fielded) {
  auto isCard = [&](int id) { return user.cards.contains(id); };
  // The count stands before the cards and has to match what the loop writes. The set also has ids
  // of created players and the 0 of the pitcher's turn, so its size would be too high.
  out.WriteCount<uint8_t>(std::ranges::count_if(fielded, isCard));
  for (int id : fielded) {
    if (!isCard(id)) continue;
    const StandIn::Card& card = user.cards.at(id);
    out.Write(card.uniqueID, card.playerID, card.enchant);
    for (int itemID : StandIn::WornBy(user, id)) out.Write(itemID);
    for (uint8_t added : card.AddedStats()) out.Write(added);
    out.Write(card.playStyle, card.rank, card.isAwakened, card.potentialGrade);
    // The map has entries only for some stats. The others are sent as 0, because a stat is known
    // by its place in the row.
    for (int stat = 0; stat < kStatCount; ++stat)
      out.Write(card.transferred.contains(stat) ? card.transferred.at(stat) : uint8_t{0});
  }
}

/// Writes the players whom the user has created: first what they wear, then how they were created and what they have
/// learnt.
void WriteCreatedPlayers(PacketWriter& out, const User& user, const std::set<int>& fielded) {
  // Gathered once for two passes, so both lists have the same players in the same order.
  std::vector<StandIn::CreatedPlayer> players;
  for (int id : fielded) {
    if (const StandIn::CreatedPlayer* player = user.Of<StandIn::MyPlayers>().Find(id)) players.push_back(*player);
  }
  out.WriteCount<uint8_t>(players.size());
  for (const StandIn::CreatedPlayer& it : players) {
    out.Write(it.uniqueID);
    for (int itemID : StandIn::WornBy(user, it.uniqueID)) out.Write(itemID);
    out.Write(/*added stats*/ Zeros(kStats), it.playStyle);
  }
  out.WriteCount<uint8_t>(players.size());
  for (const StandIn::CreatedPlayer& it : players) {
    out.Write(it.uniqueID, it.name, it.mainPosition, it.teamNo, it.isPitcher, it.handType, it.formSubSection,
              it.tendency, it.hand);
    it.WritePositions(out);
    it.WritePitches(out);
    it.WriteGrowth(out);
  }
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_USER_LINEUP) {
  // This byte is not used, but has to be read to get to the key behind it.
  in.ReadByte();
  int userKey = in.ReadInt32();
  const StandIn::Users& users = session.peers().users;
  int player = PlayerFor(users, userKey);
  // A user who has not got a team yet is treated like one who does not exist.
  const User* user = users.Find([&](const User& one) { return one.userKey == player && one.hasTeam(); });
  if (!user) return session.Reply(0, kDivision, "", kNone, kNone);

  PacketWriter out;
  // Key and name are those that were asked for, while the team and all that follows come from the
  // user who was found for `player`.
  out.Write(userKey, kDivision, FaceOf(users, userKey).name, user->teamNo, user->nation);
  WriteRosters(out, *user);
  // A set, since a batter has a place in each of two lineups, and again in every further roster,
  // but his card is sent once.
  std::set<int> fielded;
  for (const auto& place : user->lineup) fielded.insert(place.uniqueID);
  WriteCards(out, *user, fielded);
  WriteCreatedPlayers(out, *user, fielded);
  out.WriteCount<uint8_t>(user->lineup.size());
  for (auto& place : user->lineup)
    out.Write(place.rosterNo, place.position, place.index, place.uniqueID, place.isWithDH);
  for (Versus::eModeType mode : StandIn::kRankedModes) {
    StandIn::VersusWeek week = WeekOf(*user, mode, StandIn::WeekNo());
    out.Write(week.points, week.lastPlaces.front(), week.wins, week.draws, week.losses, week.bestStreak);
  }
  session.SendBody(PROTOCOL_TYPE::A_USER_LINEUP, out.body());
}
