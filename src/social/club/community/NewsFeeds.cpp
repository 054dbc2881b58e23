/*
 * Words the club's news and keeps them in order. `GetString` and `GetColorString` both go through
 * `LineOf` and differ only in the set of text ids, so each kind of news is handled in one place.
 * What `value_1` and `value_2` mean depends on the kind. An empty text tells callers to leave the
 * news out.
 */
#include "social/club/community/NewsFeeds.h"

#include "app/text/TextUtility.h"
#include "social/club/ClubUtility.h"
#include "social/club/progress/ClubAddDailyGiftTBL.h"
#include "user/items/ClubBuffTBL.h"
#include "user/items/ItemTBL.h"

using Manage::Utility::GetString;
using Manage::Utility::GetStringFormat;

// Amounts of 0 or less are left out: 500 gold and 0 cash give the gold part alone, without a
// comma.
static std::string DonationText(int gold, int cash) {
  constexpr StringId kGold{900083}, kDiamonds{900084}, kTimes{970221};
  std::vector<std::string> gifts;
  if (gold > 0) gifts.push_back(Manage::Utility::GetMoneyText(gold) + " " + GetString(kGold));
  if (cash > 0) gifts.push_back(GetString(kDiamonds) + " " + GetStringFormat(kTimes, cash));
  return Join(gifts, ", ");
}

void NewsFeeds::Add(Feed feed) {
  lstFeed.push_back(std::move(feed));
  // Sorts the highest number first: adding 7 to 9 and 5 gives 9, 7, 5. Feeds with equal numbers
  // keep the order in which they were added.
  std::ranges::stable_sort(lstFeed, std::greater(), &Feed::idx);
}

namespace {

/// The ids of the texts for each kind of news. There are two sets: one with colours, one without.
struct Texts {
  int levelUp, buffChange, donate, joined, left, expelled, attendance, newNotice, memberLevel;
};
// The ids are matched to the members of `Texts` by position, so a new member needs its id at the
// same place in both sets.
constexpr Texts kPlain{971011, 971013, 971014, 971015, 971024, 971025, 971017, 971020, 971026};
constexpr Texts kColored{971001, 971002, 971003, 971004, 971022, 971023, 971006, 971009, 971027};

std::string BuffLine(int text, int buffID) {
  const ClubBuffData* buff = ClubBuffTBL::GetData(buffID);
  const ItemTBLData* item = buff ? ItemTBL::GetData(buff->itemUID) : nullptr;
  // If the buff or its item is not found, the line still appears, with an empty name.
  return GetStringFormat(text, item ? item->GetItemName() : "");
}

std::string AttendanceLine(int text, int people) {
  const ClubAddDailyGiftData* gift = ClubAddDailyGiftTBL::GetGiftData(people);
  const ItemTBLData* item = gift ? ItemTBL::GetData(gift->rewardItem) : nullptr;
  // Unlike a buff, a gift that is not found hides the news. `item` can only be set if `gift` is,
  // so `gift` needs no check of its own.
  return item ? GetStringFormat(text, people, item->GetItemName(), gift->rewardItemCount) : "";
}

std::string LineOf(const NewsFeeds::Feed& feed, const Texts& texts) {
  using enum NewsFeeds::FeedType;
  std::string name = AsTyped(feed.who);
  switch (feed.feedType) {
    case ClubLevelUp:
      return GetStringFormat(texts.levelUp, feed.value_1);
    case BuffChange:
      return BuffLine(texts.buffChange, feed.value_1);
    case Donate:
      return GetStringFormat(texts.donate, name, DonationText(feed.value_1, feed.value_2));
    case Member: {
      // `value_1` picks the text: 0 and 1 both mean joined, 2 left and 3 expelled. A value of 4 is
      // outside the array and gives no text.
      std::array lines{texts.joined, texts.joined, texts.left, texts.expelled};
      return HasIndex(lines, feed.value_1) ? GetStringFormat(lines[feed.value_1], name) : "";
    }
    case Attendance:
      return AttendanceLine(texts.attendance, feed.value_1);
    case NewNotice:
      return GetString(texts.newNotice);
    case MemberLevel:
      return GetStringFormat(texts.memberLevel, name,
                             Club::Utility::GetAuthName(static_cast<ClubMemberLevel>(feed.value_2)));
    default:
      return {};
  }
}

}  // namespace

std::string NewsFeeds::Feed::GetString() const { return LineOf(*this, kPlain); }

std::string NewsFeeds::Feed::GetColorString() const { return LineOf(*this, kColored); }
