#include "standin/userpackages/UserPackages.h"

#include "standin/keeping/KeptAsJson.h"
#include "standin/mail/Mails.h"
#include "standin/shop/Catalogue.h"

USER_KEEPS(UserPackagePicks)

namespace StandIn {

const std::vector<UserPackage>& UserPackageList() {
  // The buyer picks five of a package's entries. Each entry is worth about 25,000 gold, and five are worth as much as
  // the diamonds that the user could buy for the price of the package.
  static const std::vector<UserPackage> list{
      {10001,
       20001,
       1701,
       {{208, 8}, {209, 2}, {243, 16}, {244, 10}, {245, 5}, {246, 2}, {247, 1}, {248, 1}, {249, 1}}},
      {10002, 20002, 1702, {{101, 4}, {102, 2}, {103, 1}, {105, 2}, {118, 6}, {249, 1}}},
      {10003, 0, 1703, {{1, 25'000}, {2, 120}, {103, 1}, {105, 2}, {204, 4}, {208, 8}, {209, 2}, {249, 1}}},
  };
  return list;
}

const UserPackage* FindUserPackage(int goodsID) {
  return FindIf(UserPackageList(), [&](const UserPackage& package) { return package.goodsID == goodsID; });
}

void DeliverPicks(User& user, const Goods& goods) {
  for (const Item& pick : user.Of<UserPackagePicks>().picks[FindUserPackage(goods.id)->id])
    SendMail(user, ItemUnit{pick.itemID, pick.count}, MailKind::Purchase);
}

}  // namespace StandIn
