#pragma once

#include "standin/User.h"
#include "user/items/ItemUnit.h"

namespace StandIn {

struct Goods;

/// A package whose contents the buyer chooses: five picks from the candidates. The same candidate can be picked several
/// times.
struct UserPackage {
  static constexpr int kPicks = 5;

  int id, tag, goodsID;
  std::vector<ItemUnit> candidates;
};

const std::vector<UserPackage>& UserPackageList();
const UserPackage* FindUserPackage(int goodsID);

/// What the user has picked, by package; they get it once they have paid.
struct UserPackagePicks {
  std::map<int, std::vector<Item>> picks;
  KEPT(picks)
};

/// Sends what the user has picked by mail.
void DeliverPicks(User& user, const Goods& goods);

}  // namespace StandIn
