#pragma once

#include "standin/cards/Cards.h"
#include "standin/keeping/Commons.h"

enum class ITEM_EFFECT_CATEGORY : int;

namespace StandIn {

/// What one feature keeps for a user.
struct Subject {
  /// Made by `USER_KEEPS`.
  struct Kind {
    using Maker = std::unique_ptr<Subject> (*)();
    Kind(std::string_view name, Maker make) : name(name), make(make), next(std::exchange(first, this)) {}

    std::string_view name;
    Maker make;
    const Kind* next;
    static inline const Kind* first = nullptr;
  };

  virtual ~Subject() = default;
  virtual std::string Save() const = 0;
  virtual void Load(const std::string& text) = 0;
};

template <class Record>
struct SubjectWith : Subject {
  Record record;
};

/// What a reconnect must show; zeros before the first login.
struct Ticket {
  bool operator==(const Ticket&) const = default;

  int gameToken = 0, tokenKey = 0;
  KEPT(gameToken, tokenKey)
};

/// Who a user is and what he owns: the part that every feature reads.
struct Account {
  /// Empty for a made-up user, and until somebody has logged in as this one.
  std::string accountID;
  Ticket ticket;
  std::string teamName;
  uint8_t teamNo = 0, nation = 0;
  /// A `GameSetting::LANGUAGE`.
  uint8_t language = 1;
  int64_t gold = 0, cash = 0, mileage = 0;
  int trainingPoints = 0, cardRoom = 400, staffRoom = 30;
  /// 0 in no club.
  int clubKey = 0;
  std::vector<std::pair<int, int>> guidesRead;

  // By unique id.
  std::map<int, Card> cards;
  std::map<int, StaffCard> staff;
  std::map<int, Item> items;
  std::map<int, Equipment> equipment;
  // What `Give` has added and his client does not know yet; it follows the next answer.
  std::vector<Item> gifts;
  std::vector<Equipment> giftPieces;

  uint8_t rosterCount = 1;
  std::vector<LineupPlace> lineup;
  /// By roster.
  std::array<StaffLineup, 2> staffLineups{};
  int lastUniqueID = 0;

  KEPT(accountID, ticket, teamName, teamNo, nation, language, gold, cash, mileage, trainingPoints, cardRoom, staffRoom,
       clubKey, guidesRead, cards, staff, items, equipment, gifts, giftPieces, rosterCount, lineup, staffLineups,
       lastUniqueID)
};

/// All that the stand-in knows of one user.
class User : public Account {
 public:
  /// By subject.
  using Texts = std::map<std::string, std::string>;

  explicit User(int userKey);

  bool hasTeam() const { return teamNo != 0; }
  /// Gives him the club's players as a full lineup.
  void FieldTeam(std::string name, uint8_t club, uint8_t nationNo);
  /// The same, with what a new user begins with.
  void StartTeam(std::string name, uint8_t club, uint8_t nationNo);
  /// The same, with money, items and a collection to try every screen with; always the same one.
  void CreateTeam(std::string name, uint8_t club, uint8_t nationNo);
  /// A card of that design with an id of its own.
  Card& AddCard(int playerID);
  /// Puts any kind of money into his purse, for an answer that tells that balance; false for what is no money.
  bool Earn(int itemID, int64_t count);
  /// What an answer shows as received. Gold goes to his purse, since most answers tell it, and items onto their stacks;
  /// other money comes by mail.
  void Give(int itemID, int64_t count);
  /// The same where the answer tells no balance at all: gold comes by mail too.
  void GiveUntold(int itemID, int64_t count);
  /// Onto the stack of its kind; gives that with the count that was added.
  Item AddItem(int itemID, int count);
  /// A piece of equipment, which has no stack.
  Equipment AddPiece(int itemID);
  /// Takes so many off the stack with that unique id; false, with nothing taken, for too few or another kind of item.
  bool Spend(int uniqueID, ITEM_EFFECT_CATEGORY category, int count);
  /// For anything that the user owns.
  /// Never a player id, for that is the unique id of a computer's card.
  int NewUniqueID() {
    constexpr int kFirstPlayerID = 1001, kAbovePlayerIDs = 100001;
    return lastUniqueID = lastUniqueID + 1 == kFirstPlayerID ? kAbovePlayerIDs : lastUniqueID + 1;
  }

  /// A feature's own record; its source file says `USER_KEEPS(Record)`.
  template <class Record>
  Record& Of() {
    return static_cast<SubjectWith<Record>&>(*subjects_.at(keptAs<Record>)).record;
  }
  template <class Record>
  const Record& Of() const {
    return const_cast<User&>(*this).Of<Record>();
  }

  Texts Save() const;
  /// A subject without a text starts anew.
  void Load(const Texts& texts);

  const int userKey;

 private:
  std::map<std::string_view, std::unique_ptr<Subject>> subjects_;
};

}  // namespace StandIn
