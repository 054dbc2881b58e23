/*
 * Answers with the user's own trophies and their rank in each, or with the best users for one
 * trophy. Both build the ranking anew from all users, by the total won, so spending trophies
 * doesn't lower a rank.
 */
#include "cards/records/RankingMaker.h"
#include "standin/Answer.h"
#include "standin/trophies/Trophies.h"
#include "user/trophies/TrophyTBL.h"

using namespace StandIn;

namespace {

constexpr int kListedPlaces = 20;

// Points into the list of users, so it must not outlive them. The default, with rank 0, stands for
// a user who has not won the trophy.
struct Place {
  const User* user = nullptr;
  int total = 0, rank = 0;
};

/// All who have won the trophy, from the best.
std::vector<Place> RankingOf(int trophyID, const Users& users) {
  std::vector<Place> places;
  for (const auto& [key, user] : users.all()) {
    const auto& won = user.Of<Trophies>().won;
    if (won.contains(trophyID)) places.push_back({&user, won.at(trophyID).total});
  }
  std::ranges::stable_sort(places, std::greater(), &Place::total);
  for (RankingMaker ranks; Place & place : places) place.rank = ranks.GetRanking(place.total);
  return places;
}

// Compares addresses, so a copy of the user would not be found.
Place PlaceOf(const User& user, const std::vector<Place>& ranking) {
  auto found = std::ranges::find(ranking, &user, &Place::user);
  return found == ranking.end() ? Place{} : *found;
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_TROPHY_INFO) {
  const User& user = session.user();
  session.Reply([&](PacketWriter& out) {
    out.WriteCount<uint8_t>(user.Of<Trophies>().won.size());
    for (const auto& [id, won] : user.Of<Trophies>().won)
      out.Write(id, PlaceOf(user, RankingOf(id, session.peers().users)).rank, won.total);
  });
}

ANSWER(PROTOCOL_TYPE::R_TROPHY_RANKING_LIST) {
  int id = in.ReadInt32();
  std::vector<Place> ranking = RankingOf(id, session.peers().users);
  // Looked up before the list is cut, so that a user in 25th place still sees their rank.
  Place own = PlaceOf(session.user(), ranking);
  ranking.resize(std::min(Count(ranking), kListedPlaces));
  session.Reply(TrophyTBL::GetData(id) ? id : 0, own.rank, own.total, [&](PacketWriter& out) {
    out.WriteCount<uint8_t>(ranking.size());
    for (const auto& [user, total, rank] : ranking)
      out.Write(id, rank, total, user->userKey, /*division*/ uint8_t{0}, user->teamName, user->teamNo, user->nation);
  });
}
