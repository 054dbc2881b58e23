#include "social/club/community/NewsFeeds.h"

#include "app/text/TextUtility.h"
#include "economy/items/ItemTBL.h"
#include "social/club/ClubUtility.h"
#include "social/club/buffs/ClubBuffTBL.h"
#include "social/club/progress/ClubAddDailyGiftTBL.h"

using Manage::Utility::GetString;
using Manage::Utility::GetStringFormat;

static std::string DonationText(int gold, int cash) {
  std::vector<std::string> gifts;
  if (gold > 0) gifts.push_back(GetStringFormat(970220, gold / 10'000) + " " + GetString(900083));
  if (cash > 0) gifts.push_back(GetString(900084) + " " + GetStringFormat(970221, cash));
  return Join(gifts, ", ");
}

void NewsFeeds::Add(Feed feed) {
  lstFeed.push_back(std::move(feed));
  std::ranges::stable_sort(lstFeed, std::greater(), &Feed::idx);
}

std::string NewsFeeds::Feed::GetColorString() const {
  std::string name = AsTyped(who);
  switch (feedType) {
    case FeedType::ClubLevelUp:
      return GetStringFormat(971001, value_1);
    case FeedType::BuffChange: {
      const ClubBuffData* buff = ClubBuffTBL::GetData(value_1);
      const ItemTBLData* item = buff ? ItemTBL::GetData(buff->itemUID) : nullptr;
      return GetStringFormat(971002, item ? item->GetItemName() : "");
    }
    case FeedType::Donate:
      return GetStringFormat(971003, name, DonationText(value_1, value_2));
    case FeedType::Member: {
      constexpr std::array texts{971004, 971004, 971022, 971023};
      return HasIndex(texts, value_1) ? GetStringFormat(texts[value_1], name) : "";
    }
    case FeedType::Attendance: {
      const ClubAddDailyGiftData* gift = ClubAddDailyGiftTBL::GetGiftData(value_1);
      const ItemTBLData* item = gift ? ItemTBL::GetData(gift->rewardItem) : nullptr;
      return item ? GetStringFormat(971006, value_1, item->GetItemName(), gift->rewardItemCount) : "";
    }
    case FeedType::NewNotice:
      return GetString(971009);
    case FeedType::MemberLevel:
      return GetStringFormat(971027, name, Club::Utility::GetAuthName(static_cast<ClubMemberLevel>(value_2)));
    default:
      return {};
  }
}
