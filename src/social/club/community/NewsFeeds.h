#pragma once

#include "social/club/community/Board.h"

/// What has happened in the club lately, newest first.
// Partial: only what the login, the main menu and the card screens need.
class NewsFeeds {
 public:
  NESTED_ENUM(FeedType, uint8_t, ClubLevelUp, BuffGet, BuffChange, Donate, Member, Mission, Attendance, PlayerEnchant,
              PlayerGet, NewNotice, MemberLevel, Max)

  struct Feed {
    /// Its line for the list and the ticker; empty for the kinds that are not shown.
    std::string GetColorString() const;

    /// Higher is newer.
    int idx = 0;
    FeedType feedType = FeedType::Max;
    std::string who;
    int value_1 = 0, value_2 = 0;
    DateTime regDate = DateTime::Now();
  };

  void Add(Feed feed);

  std::vector<Feed> lstFeed;
};

struct Community {
  /// Line 0 is the main notice.
  Board notice;
  Board chatting;
  NewsFeeds newsfeed;
  /// The entry received last.
  NewsFeeds::Feed mainfeed;
};
