#pragma once

#include "tests/shell/GlobalTest.h"

// Parts of message bodies that several tests send.

/// The three quantities in which a product is sold, with their prices; only the first one is used.
inline auto Slots(bool withMileage) {
  return [=](PacketWriter& out) { out.Write(1, 300, 400, 0, 0, Zeros(withMileage ? 4 + 48 : 40)); };
}

// Every product has a limit of 5, of which 2 are used, and 600 seconds left.
inline auto MainGoods(int id, GoodsCategory category, int item, u8 event = 3) {
  return [=](PacketWriter& out) {
    out.Write(id, u8(category), u8{1}, u8{1}, item, 0, Slots(true), u8{0}, u8{1}, "tag", "title", u8{2}, 9, event, 5,
              600, 2, u8{1}, true, u8{4}, true);
  };
}
inline auto PassGoods(int id, GoodsCategory category, int item) {
  return [=](PacketWriter& out) {
    out.Write(id, u8(category), u8{1}, item, 0, Slots(false), u8{0}, u8{1}, "tag", 9, u8{3}, 5, 600, 2, true);
  };
}
inline auto SaleGoods(int id) {
  return [=](PacketWriter& out) {
    out.Write(id, u8{14}, u8{1}, u8{1}, 101, 0, Slots(true), u8{0}, u8{1}, "tag", "title", u8{2}, 9, u8{3}, 5, 2, 600);
  };
}
inline auto SpecialGoods(int id) {
  return [=](PacketWriter& out) {
    out.Write(id, u8{12}, u8{1}, u8{1}, 101, 0, Slots(true), u8{0}, u8{1}, "tag", u8{2}, 9, u8{3}, 5, 600, 2, u8{1},
              true, u8{4});
  };
}
/// What follows the id and the category of a package in lists of goods.
inline auto PackageGoods() {
  return
      [](PacketWriter& out) { out.Write(u8{1}, 101, 0, Slots(true), u8{0}, u8{1}, "tag", 9, u8{3}, 5, 600, 2, u8{1}); };
}

/// What follows the result in the answer to a purchase. The user has 700 gold left, and their other money does not
/// change.
inline auto Purchase(int item, int invenID, bool waits = false) {
  return [=](PacketWriter& out) {
    out.Write(7, u8{0}, i64{700}, i64{-1}, i64{-2}, i64{-1}, -1, invenID, item, 3, 0, waits);
  };
}

inline auto DrawnCard(int uniqueID, int playerID) {
  return [=](PacketWriter& out) { out.Write(uniqueID, playerID, u8{4}, 340011, i64{800}, u8{2}, u8{0}); };
}

/// An opened package, after which the user has 4000 gold.
inline auto Package(int item) {
  return [=](PacketWriter& out) {
    out.Write(u8{1}, u8{1}, item, i64{2}, u8{1}, 60, item, 2, u8{0}, Zeros(20), i64{4000}, i64{0}, i64{0}, 0, 111);
  };
}

/// The server's message about the day, which also resets the user's mileage.
inline auto DailyUpdate(bool isNewDay) {
  return [=](PacketWriter& out) {
    out.Write(isNewDay, u8{12}, u8{26}, true, u8{5}, u8{2}, u8{1}, u8{3}, u8{4}, 6, u8{2}, 900, 40, 8, 2, 59.99, -1,
              0.0, 3.9, u8{1}, u8{2}, u8{1}, u8{0}, "30", 600, 101, u8{1});
  };
}

inline auto Growth() { return Zeros(13 * 2 + 8 * 9 + 14); }

/// The room of a friendly match; the user has the home team, for which a created player pitches.
inline auto FriendRoom() {
  auto side = [](int key, bool isCreated) {
    return [=](PacketWriter& out) {
      out.Write(key, u8{1}, 101, u8{2}, "Team", u8{1}, key, Zeros(16), u8{2});
      out.Write(TestCards::kStarter, isCreated, 77, "Ace", u8{10}, u8{1}, u8{11}, u8{1}, u8{1}, Growth(), u8{5},
                Zeros(14), u8{1}, u8{0}, false, u8{0}, false, 301, Zeros(24));
    };
  };
  return [=](PacketWriter& out) { out.Write(u8{1}, false, u8{1}, u8{1}, u8{3}, 4, side(500, false), side(600, true)); };
}

/// The lineup of user 500, with a catcher and a created pitcher.
inline auto OtherLineup() {
  return [](PacketWriter& out) {
    out.Write(500, u8{0}, "Rivals", u8{2}, u8{3}, u8{1}, u8{1}, 301, Zeros(20), 1, 90, u8{1}, Zeros(18));
    out.Write(u8{1}, 41, TestCards::kCatcher, u8{6}, Zeros(24 + 14), u8{1}, u8{0}, false, u8{0}, u8{128}, u8{128},
              Zeros(12));
    out.Write(u8{1}, 42, Zeros(24 + 14), u8{2});
    out.Write(u8{1}, 42, "Ace", u8{10}, u8{2}, u8{1}, u8{11}, 1, u8{1}, u8{1}, Growth());
    out.Write(u8{3}, u8{2}, u8{2}, u8{0}, 41, true, u8{1}, u8{2}, u8{0}, 41, true, u8{1}, u8{10}, u8{0}, 42, true);
    out.Write(1, 2, 3, 4, 5, 6, Zeros(24));
  };
}

inline auto ServerEvents() {
  return [](PacketWriter& out) {
    out.Write(3, 600, u8{1}, u8{10}, u8{1}, Zeros(20), 2, 600, u8{2}, u8{99}, i16{5}, u8{1}, i16{30});
    for (int rate = 1; rate <= 13; ++rate) out.Write(rate);
    out.Write(u8{2}, u8{3}, u8{0}, u8{1}, u8{1}, 2, u8{1}, 5, 1, 0, u8{1}, 0, u8{1}, 0, u8{1}, 9, 4, 0, 0);
    out.Write(u8{1}, u8{0}, 50, u8{2}, u8{7}, 99, u8{1}, 20, 21, 22, u8{1});
  };
}
