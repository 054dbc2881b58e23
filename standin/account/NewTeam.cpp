#include "standin/account/NewTeam.h"

#include <random>

#include "app/tables/constants/GameCommonTBL.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/staff/StaffTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "standin/mail/Mails.h"
#include "standin/trophies/Trophies.h"

namespace StandIn {
namespace {

// A player's id is the club's number times 1000, plus the place in the squad or among the special cards.
constexpr int kClubs = 10, kSquad = 28, kFirstPitcher = 16, kFirstSpecial = 101, kSpecials = 8, kCollection = 300;

bool IsPitcher(int playerID) {
  int place = playerID % 1000;
  return place < kFirstSpecial ? place >= kFirstPitcher : place == 102 || place == 104 || place == 107;
}

void FieldSquad(User& user) {
  using enum PlayerPosition;
  struct Place {
    int player;
    PlayerPosition position;
  };
  constexpr Place kBatters[] = {{7, CF}, {3, SB}, {8, RF},   {2, FB},   {4, TB},   {6, LF},   {5, SS},
                                {1, C},  {9, DH}, {10, Max}, {11, Max}, {12, Max}, {13, Max}, {14, Max}};
  constexpr Place kPitchers[] = {{16, SP}, {17, SP}, {18, SP}, {19, SP}, {20, SP}, {21, RP},
                                 {22, RP}, {23, RP}, {24, RP}, {25, RP}, {28, CP}};
  constexpr int kHittersTurn = 8;

  std::map<int, int> cardOf;
  for (int player = 1; player <= kSquad; ++player) cardOf[player] = user.AddCard(user.teamNo * 1000 + player).uniqueID;
  auto put = [&](Place place, int index, bool isWithDH) {
    user.lineup.push_back({1, uint8_t(place.position), uint8_t(index), cardOf[place.player], isWithDH});
  };
  for (int index = 0; index < Count(kPitchers); ++index) put(kPitchers[index], index, true);
  for (int index = 0; index < Count(kBatters); ++index) {
    put(kBatters[index], index, true);
    // Without a designated hitter, the man in that role sits on the bench, and the pitcher bats in his place.
    bool sits = index >= kHittersTurn;
    put({kBatters[index].player, sits ? Max : kBatters[index].position}, index + sits, false);
  }
  put({0, DH}, kHittersTurn, false);
}

void Collect(User& user) {
  std::minstd_rand random(user.teamNo);
  auto below = [&](int count) { return static_cast<int>(random() % count); };
  while (Count(user.cards) < kCollection) {
    int club = 1 + below(kClubs);
    user.AddCard(club * 1000 + (below(4) == 0 ? kFirstSpecial + below(kSpecials) : 1 + below(kSquad)));
  }
  // Badges are made of certain players' cards. The last two cards become such players.
  for (auto last = user.cards.rbegin(); int playerID : {4004, 6017}) (last++)->second.playerID = playerID;
  for (auto& [id, card] : user.cards) {
    card.playStyle = 1 + below(4);
    card.enchant = below(8) == 0 ? 10 : 1 + below(7);
    card.rank = card.enchant == 10 ? below(4) : 0;
    card.isAwakened = card.rank == 3 && below(2) == 0;
    card.isLock = id > kSquad && below(12) == 0;
    card.SetGrowth(card.enchant, card.rank);
    random.discard(1);
    int skill = 1 + below(6) + (IsPitcher(card.playerID) ? 6 : 0);
    if (below(3) != 0) card.skillUID = 340000 + 10 * skill + 1 + below(6);
  }
}

void Equip(User& user) {
  constexpr std::pair<int, int> kItems[] = {
      {101, 5}, {102, 3}, {103, 1}, {105, 2}, {111, 1},    {201, 10}, {202, 5}, {204, 60}, {212, 3}, {213, 2},
      {206, 1}, {207, 4}, {208, 6}, {211, 3}, {241, 5},    {243, 3},  {245, 2}, {247, 1},  {248, 4}, {249, 10},
      {250, 3}, {255, 8}, {301, 1}, {209, 3}, {260, 1500}, {261, 12}, {262, 8}, {263, 60}, {264, 2}, {265, 1},
      {552, 2}, {554, 1}, {556, 1}, {563, 8}, {564, 8},    {571, 6},  {572, 4}};
  for (auto [itemID, count] : kItems) {
    int id = user.NewUniqueID();
    user.items[id] = {id, itemID, count};
  }
  constexpr std::pair<int, int> kPieces[] = {{4011, 2},  {4012, 2}, {1017, 7}, {4022, 16},
                                             {1023, 16}, {1011, 0}, {1024, 0}};
  for (auto [itemID, player] : kPieces) {
    const auto* worn = FindIf(user.cards, [wanted = user.teamNo * 1000 + player](const auto& entry) {
      return entry.second.playerID == wanted;
    });
    int id = user.NewUniqueID();
    user.equipment[id] = {id, itemID, worn ? worn->first : 0};
  }
}

/// Adds four managers and four coaches whom the user can give away in trades, and a manager of the user's own club,
/// because only staff of that club help all cards to grow.
void HireSpareStaff(User& user) {
  constexpr std::array<int, kClubs> kClubManagers{13, 16, 19, 4, 24, 26, 28, 31, 34, 37};
  for (int staffID : {47, 48, 49, 50, 51, 52, 53, 54, At(kClubManagers, user.teamNo - 1)}) {
    int id = user.NewUniqueID();
    user.staff[id] = {id, staffID, uint8_t(1 + id % 4)};
  }
}

/// Adds spare equipment: of each kind one piece that belongs to no set and one that belongs to a set, and a few pieces
/// of other grades.
void FillWardrobe(User& user) {
  constexpr int kOthers[] = {2011, 3022, 5011, 6011};
  for (int grade : {1, 4}) {
    for (const PlayerEquipData* piece : EquipListTBL::FindRows(&PlayerEquipData::grade, grade))
      user.AddPiece(piece->uniqueID);
  }
  for (int itemID : kOthers) user.AddPiece(itemID);
}

/// Fills a new team's mailbox: some gold, and if there are any, a star of its club and a good coach.
void SendWelcome(User& user) {
  constexpr int kGold = 1, kSum = 5'000, kStar = 3, kCoachGrade = 3;
  auto stars = PlayerTBL::FindRows(
      [&](const PlayerData& row) { return row.kind == kStar && row.playerID / 1000 == user.teamNo; });
  auto coaches = StaffTBL::FindRows([](const StaffData& row) {
    return row.grade == kCoachGrade && row.usable && row.position != Staff::Position::Manager;
  });
  auto pick = [&](const auto& rows) { return rows.empty() ? nullptr : rows[user.userKey % rows.size()]; };
  if (const StaffData* coach = pick(coaches))
    SendMail(user, StaffCard{.staffID = coach->staffID, .playStyle = ToInt(PlayStyle::BLUE)}, MailKind::Gift);
  if (const PlayerData* star = pick(stars)) SendMail(user, Card::New(star->playerID), MailKind::Gift);
  SendMail(user, ItemUnit{kGold, kSum}, MailKind::Gift);
}

}  // namespace

void HireStaff(User& user, const std::vector<int>& staffIDs) {
  for (int post = 0; int staffID : staffIDs) {
    int id = user.NewUniqueID();
    // Manager and coaches of the roster share a play style, or the coaches would have no effect.
    bool isInRoster = HasIndex(user.staffLineups[0], post);
    user.staff[id] = {id, staffID, uint8_t(isInRoster ? ToInt(PlayStyle::BLUE) : 1 + staffID % 4)};
    if (isInRoster) user.staffLineups[0][post] = id;
    ++post;
  }
}

void User::FieldTeam(std::string name, uint8_t club, uint8_t nationNo) {
  teamName = std::move(name);
  teamNo = club;
  nation = nationNo;
  FieldSquad(*this);
}

void User::StartTeam(std::string name, uint8_t club, uint8_t nationNo) {
  using enum GameCommonData;
  constexpr auto kValue = &GameCommonTBL::GetData;
  FieldTeam(std::move(name), club, nationNo);
  HireStaff(*this, {1, 2, 3});
  gold = kValue(DefaultUserGameMoney);
  cash = kValue(DefaultUserCash) + kValue(DefaultUserFreeCash);
  trainingPoints = 300;
  cardRoom = kValue(TeamManageInvenPlayerDefault);
  staffRoom = kValue(TEAMMANAGE_INVENTORY_STAFF_DEFAULT);
  constexpr int kQuickTicket = 204, kManual = 208;
  for (auto [itemID, count] : {std::pair{kValue(DefaultUserItem1Id), kValue(DefaultUserItem1Value)},
                               {kValue(DefaultUserItem2Id), kValue(DefaultUserItem2Value)},
                               {kValue(DefaultUserItem3Id), kValue(DefaultUserItem3Value)},
                               {kQuickTicket, 12},
                               {kManual, 3}})
    Give(itemID, count);
  for (int itemID : {1011, 1012, 1017, 1022, 1023, 1025}) AddPiece(itemID);
  SendWelcome(*this);
}

void User::CreateTeam(std::string name, uint8_t club, uint8_t nationNo) {
  FieldTeam(std::move(name), club, nationNo);
  gold = 2'500'000;
  cash = 1200;
  mileage = 350;
  trainingPoints = 6000;
  Collect(*this);
  HireStaff(*this, {1, 2, 3, 4, 5, 6, 7, 8, 9});
  Equip(*this);
  HireSpareStaff(*this);
  FillWardrobe(*this);
  Of<Trophies>().Stock(1, 6);
}

Card& User::AddCard(int playerID) {
  Card card = Card::New(playerID);
  card.uniqueID = NewUniqueID();
  return cards[card.uniqueID] = card;
}

}  // namespace StandIn
